/*
 * Builds one request function without arguments per editorial page, each of which reads a fixed
 * path and passes the answer through toList.
 */
import { toList } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { CmsApi } from './clients';

export interface StaticPageItem {
  title?: string;
  /** With markup. */
  body?: string;
}

/**
 * The outer call only fixes the path. Nothing is sent until the returned function is called, so
 * building the table below causes no traffic.
 */
const request = (path: string) => () => CmsApi.get(path).then(toList<StaticPageItem>);

/** Pages that editors keep on the content service. */
export const staticPageRequests = {
  getAboutUsPageRequest: request(ApiEndPoint.aboutUsPath),
  getContactUsPageRequest: request(ApiEndPoint.contactUsPath),
  getFAQPageRequest: request(ApiEndPoint.faqPath),
  getTermAndConditionsPageRequest: request(ApiEndPoint.termAndConditionsPath),
  getPrivacyPolicyPageRequest: request(ApiEndPoint.privacyPolicyPath),
  getInstructionMisisonRequest: request(ApiEndPoint.instructionMisison),
};

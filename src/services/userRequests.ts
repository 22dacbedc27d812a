/*
 * Sends voucher, campaign and mention requests through IndentifyApi and shapes the answers before
 * callers see them. Two of the calls judge the body as well: buying a voucher may fall back on the
 * list of held vouchers, and claiming a campaign checks a status inside the answer, because a
 * request that went through can still carry a refusal. Such refusals are thrown, so callers catch
 * them where they catch a failed request.
 */
import { AppConstants } from '@/foundation/constants/AppConstants';
import type { ProfileCampaignNotice } from '@/foundation/records/account';
import type { ApiError } from '@/foundation/records/api';
import type { EntityId } from '@/foundation/records/paging';
import type { CRMReturnResult, VoucherRecord, VoucherType } from '@/foundation/records/rewards';
import { I18n } from '@/foundation/texts/I18n';

import { toList, toRecord } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { IndentifyApi } from './clients';

/**
 * The || lets an empty message fall back to the general one as well. The result is a plain object
 * and not an Error, and it is only returned: the caller has to throw it.
 */
const refuse = (message?: string): ApiError => ({ message: message || AppConstants.UNKNOW_ERROR_MESSAGE });

/** Vouchers, campaigns and people: what screens ask of the identity and loyalty service. */
export const userRequests = {
  /** With a `message` when the member should complete the profile; whatever else comes means that there is none. */
  checkUpdateProfileCampaign: (authorization?: string) =>
    IndentifyApi.get(ApiEndPoint.checkUpdateProfileCampaign, {}, { authorization }).then(
      (body) => (body ?? {}) as ProfileCampaignNotice,
    ),

  getAllMyVouchers: () => IndentifyApi.get(ApiEndPoint.getVoucher).then(toList<VoucherRecord>),
  getAllVoucherTypes: async () => {
    const body = await IndentifyApi.get(ApiEndPoint.getVoucherType);
    // The list sits one level down in the body; when it is absent, toList is given an empty array.
    return toList<VoucherType>(toRecord<{ VoucherTypeLists?: unknown }>(body).VoucherTypeLists ?? []);
  },

  /** Buys a voucher with points. */
  letsIssueVoucher: async (code: string, price: number, balance: number): Promise<VoucherRecord> => {
    // The quantity is fixed at one, and the order is posted inside an array.
    const order = { VoucherTypeCode: code, VoucherQty: 1, VoucherRedemptionValue: price, PointsBAL: balance };
    const body = await IndentifyApi.post(ApiEndPoint.issueVoucher, [order]);
    // A missing or empty list leaves issued undefined, which leads to the lookup below.
    const [issued] = toRecord<{ IssuedVoucherLists?: VoucherRecord[] }>(body).IssuedVoucherLists ?? [];
    if (issued) return issued;
    // The purchase has been posted by now. Looking among the held vouchers avoids posting it a
    // second time.
    const held = await userRequests.getAllMyVouchers();
    // findLast takes the last match: with codes A, B, A it picks the third entry. That is the
    // newest only as long as the service lists vouchers in order of issue.
    const newest = held.findLast(({ VoucherTypeCode }) => VoucherTypeCode === code);
    if (!newest) throw refuse();
    return newest;
  },

  /** Claims what a QR code or a campaign link gives, and answers with the congratulation. */
  letsRewardCampaign: async (code: string, memberId?: EntityId): Promise<string> => {
    // Spreading a falsy memberId adds nothing, so the uid key is then absent rather than
    // undefined.
    const claim = { CampaignType: 'Reward Campaign', CampaignCode: code, ...(memberId && { uid: memberId }) };
    const body = await IndentifyApi.post(ApiEndPoint.rewardCampaign, claim);
    const { ReturnStatus, ReturnMessage, TransactionReferenceInfo } = toRecord<CRMReturnResult>(body);
    // Success needs both status 1 and the transaction info; otherwise the service's own message is
    // thrown, if it gave one.
    if (ReturnStatus !== 1 || !TransactionReferenceInfo) throw refuse(ReturnMessage);
    const [movement] = TransactionReferenceInfo.MovementLists ?? [];
    // Status 1 with no movement means that no points were booked, so the claim is still refused.
    if (!movement) throw refuse(I18n.t('Oops__this_QR_code_has_already_been_used_or_expired_'));
    return I18n.fill(
      I18n.t('Congratulation__You_get___extra_points__hope_you_get_a_wonderful_journey_with_Tav_universe_'),
      { '{{POINTS}}': movement.PointsRebateValue ?? 0 },
    );
  },

  /** People to mention, by what was typed. */
  getPeopleMentionSuggestion: (key: string) =>
    IndentifyApi.get(ApiEndPoint.getPeopleMentionSuggestions, { name: key }).then(
      toList<{ uid?: EntityId; first_name?: string; last_name?: string }>,
    ),
};

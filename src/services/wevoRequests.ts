/*
 * Handles the partner ordering feature through the identity service: the frame's data, one-time
 * codes, event logging and an availability check. Sending and verifying a code both choose the
 * endpoint and the contact field by kind, so a caller keeps the same kind for the two calls.
 * Failures reach the caller, except in the availability check, which turns them into false.
 */
import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import type { EntityId } from '@/foundation/records/paging';
import type { WevoIframeInfo } from '@/foundation/records/wevo';

import { toDone, toRecord } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { IndentifyApi } from './clients';

/**
 * Both contacts are optional here, so the compiler does not notice when the one that the chosen
 * kind needs is missing. The caller has to supply the email for 'email' and the phoneNumber for
 * 'sms'.
 */
export interface WevoContact {
  uid: EntityId;
  email?: string;
  phoneNumber?: string;
}

/** The partner ordering service. */
export const wevoRequests = {
  getWevoIframeInfo: (uid: EntityId) =>
    IndentifyApi.post(ApiEndPoint.getWevoIframeInfo, { uid }).then(toRecord<WevoIframeInfo>),

  /** `expired` is when the code stops being valid, in seconds since 1970. */
  sendWevoOTP: (kind: 'email' | 'sms', { uid, email, phoneNumber }: WevoContact) =>
    (kind === 'email'
      ? IndentifyApi.post(ApiEndPoint.sendOTPEmailForWevoVerification, { uid, email })
      : IndentifyApi.post(ApiEndPoint.sendOTPPhoneForWevoVerification, { uid, mobile_number: phoneNumber })
    ).then(toRecord<{ expired?: number }>),

  /** What the code doesn't confirm goes along as data of the member. */
  verifyWevoOTP: (kind: 'email' | 'sms', { uid, passCode, email, phoneNumber }: WevoContact & { passCode: string }) =>
    (kind === 'email'
      ? IndentifyApi.post(ApiEndPoint.validateOTPEmailForWevoVerification, {
          uid,
          passcode: passCode,
          email,
          ...(phoneNumber && { user_data: { mobile_number: phoneNumber } }),
        })
      : IndentifyApi.post(ApiEndPoint.validateOTPPhoneForWevoVerification, {
          uid,
          passcode: passCode,
          mobile_number: phoneNumber,
          ...(email !== undefined && { user_data: { email } }),
        })
    ).then(toRecord<object>),

  // The event travels as one JSON string under data. JSON.stringify throws on circular structures,
  // and it would do so before any promise exists, so a catch on the result would not see it.
  sendWevoLogging: (event: object) =>
    IndentifyApi.post(ApiEndPoint.sendWevoLogging, { data: JSON.stringify(event) }).then(toDone),

  /** Any answer means yes, any failure no. */
  checkWevoIsAvailable: () =>
    IndentifyApi.get(ApiEndPoint.checkIfWevoIsAvailable, { device: DeviceHelper.isAndroid() ? 'android' : 'ios' }).then(
      () => true,
      () => false,
    ),
};

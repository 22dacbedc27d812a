/*
 * Trades points for vouchers and gives points for campaign codes. Vouchers and claimed campaigns
 * are kept per world, while the balance is on the member's profile. Issuing checks the balance,
 * takes the price and then stores the voucher; a campaign is noted as claimed and credited through
 * `creditPoints`, the same way as missions.
 */
import type { VoucherRecord, VoucherType } from '@/foundation/records/rewards';

import { found, refuse, signedIn } from '../answers';
import { picture } from '../records/picture';
import type { Routes } from '../routes';
import { kept } from '../world';
import { creditPoints } from './missions';

const DAY = 24 * 60 * 60 * 1000;
/**
 * Counts from the moment of the call and writes milliseconds inside `/Date(...)/`; 60 days add
 * 5,184,000,000.
 */
const loyaltyDate = (days: number) => `/Date(${Date.now() + days * DAY})/`;

const TYPES: [code: string, name: string, points: number, icon: string][] = [
  ['SHOP50', '₱50 off your next order', 500, 'shopping-bags'],
  ['SHOP150', '₱150 off orders over ₱1,000', 1300, 'shopping-cart'],
  ['DELIVERY', 'Free delivery', 400, 'motor-scooter'],
  ['GCASH100', '₱100 e-wallet credit', 1500, 'mobile-phone'],
];

/**
 * Built anew for each call, so the end date stays 90 days ahead however long the server runs.
 */
const types = (): VoucherType[] =>
  TYPES.map(([Code, Name, VoucherRedemptionValue, icon]) => ({
    Code,
    Name,
    VoucherRedemptionValue,
    ImageLink: picture(icon, '?plain&w=480&h=280').absolute_url,
    TnC: '<p>Valid for 60 days. One voucher an order.</p>',
    IsPublished: true,
    EndDate: loyaltyDate(90),
    LifeTimeIssuanceLimit: 0,
    LifetimeIssuedCount: 12,
    IssuanceMemberLimit: 3,
    RefInfo: { Ref1: 'VoucherTypeRef1|-|', Ref2: 'VoucherTypeRef2|-|', Ref3: 'VoucherTypeRef3|-|' },
  }));

/**
 * The number is random: `slice(2, 8)` skips the "0." and takes up to six characters. Nothing
 * compares it with numbers given out before.
 */
const issue = ({ Code, Name }: VoucherType): VoucherRecord => ({
  VoucherNo: `TAV-${Math.random().toString(36).slice(2, 8).toUpperCase()}`,
  VoucherTypeCode: Code,
  VoucherTypeName: Name,
  VoucherTypeDescription: Name,
  ValidTo: loyaltyDate(60),
  Type: Code?.startsWith('GCASH') ? 'GCASH' : '',
  VoucherUrl: '',
  Ref1: 'VoucherTypeRef1|-|',
  Ref2: '',
});

/**
 * Member 1 starts with one voucher of the first type; others have no entry until they redeem
 * points, which is read as an empty list.
 */
const vouchers = kept(() => new Map<number, VoucherRecord[]>([[1, [issue(types()[0]!)]]]));

/** Campaigns that a QR code or a link names, and their points. */
const CAMPAIGNS: Record<string, number> = { WELCOME: 100, MARKETDAY: 50 };
/**
 * Holds "member campaign" pairs, so a campaign pays once per member and world.
 */
const claims = kept(() => new Set<string>());

/** Vouchers for points, and points from campaigns and games. */
export const rewards: Routes = {
  'GET /identity/api/crm/voucher-types': () => ({ VoucherTypeLists: types() }),
  'GET /identity/api/crm/vouchers': (call) => vouchers(call.world).get(signedIn(call).id) ?? [],
  'POST /identity/api/crm/issue-voucher': (call) => {
    const { id, profile } = signedIn(call);
    // The body is a list, of which only the first entry is used.
    const type = found(types().find(({ Code }) => Code === call.body[0]?.VoucherTypeCode));
    const price = type.VoucherRedemptionValue!;
    const loyalty = profile.user_loyalty;
    // A member without loyalty data counts as having 0 points and is refused, since every price is
    // above zero. That is why the `!` on the next line holds. With 600 points, a voucher for 500
    // leaves 100.
    if ((loyalty?.PointsBAL ?? 0) < price) throw refuse(400, 'You do not have enough points.');
    loyalty!.PointsBAL! -= price;
    const voucher = issue(type);
    // Stores a new array with the voucher at the end, which also covers a member who had none.
    vouchers(call.world).set(id, [...(vouchers(call.world).get(id) ?? []), voucher]);
    return { ReturnStatus: 1, IssuedVoucherLists: [voucher] };
  },
  'POST /identity/api/crm/reward-campaign': (call) => {
    const member = signedIn(call);
    const points = CAMPAIGNS[call.body.CampaignCode];
    if (!points) return { ReturnStatus: 0, ReturnMessage: 'This campaign does not exist.' };
    const claim = `${member.id} ${call.body.CampaignCode}`;
    // A repeated claim is no error: it answers with success but an empty movement list, so no
    // points are reported or added.
    if (claims(call.world).has(claim)) return { ReturnStatus: 1, TransactionReferenceInfo: { MovementLists: [] } };
    claims(call.world).add(claim);
    return creditPoints(member, points);
  },
};

/*
 * Holds the member's payment cards and delivery addresses with their loading flags and one error
 * text for both. Requests raise a flag and the matching success or failure lowers it, so each
 * raised flag needs one of the two to follow. Deletions and the change of default raise no flag
 * and touch the lists once they have succeeded.
 */
import { createReducer } from '@reduxjs/toolkit';

import { sameId } from '@/foundation/helpers/lists';

import { resetAllCachingData } from '../app/actions';
import * as actions from './actions';
import type { PaymentAndAddressState } from './types';

const initialState: PaymentAndAddressState = {
  cards: [],
  address: [],
  isFetchingGetCards: false,
  isFetchingAddCard: false,
  isFetchingGetAddress: false,
  errorPaymentAndAddress: '',
};

export const paymentAndAddressReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.getCardsRequest, (state) => {
      state.isFetchingGetCards = true;
    })
    .addCase(actions.getCardsSuccess, (state, { payload }) => {
      // A success without a payload counts as an empty list, which keeps `cards` an array for the
      // later push and filter.
      state.cards = payload ?? [];
      state.isFetchingGetCards = false;
    })
    .addCase(actions.getCardsFailed, (state) => {
      state.isFetchingGetCards = false;
    })
    .addCase(actions.addNewCardRequest, (state) => {
      state.isFetchingAddCard = true;
      // A new attempt starts without the message of the last one.
      state.errorPaymentAndAddress = '';
    })
    .addCase(actions.addNewCardSuccess, (state, { payload }) => {
      // Mutating is fine here, since createReducer hands out an Immer draft.
      state.cards.push(payload);
      state.isFetchingAddCard = false;
    })
    .addCase(actions.addNewCardFailed, (state, { payload }) => {
      state.isFetchingAddCard = false;
      state.errorPaymentAndAddress = payload ?? '';
    })
    .addCase(actions.deleteCardsSuccess, (state, { payload }) => {
      // Cards are matched by their token; an unknown token removes nothing.
      state.cards = state.cards.filter(({ cardTokenId }) => cardTokenId !== payload);
    })
    .addCase(actions.getAddressRequest, (state) => {
      state.isFetchingGetAddress = true;
      state.errorPaymentAndAddress = '';
    })
    .addCase(actions.getAddressSuccess, (state, { payload }) => {
      state.address = payload ?? [];
      state.isFetchingGetAddress = false;
    })
    .addCase(actions.getAddressFailed, (state) => {
      state.isFetchingGetAddress = false;
      state.errorPaymentAndAddress = '';
    })
    .addCase(actions.editAddressSuccess, (state, { payload }) => {
      // Rewrites the mark on all addresses, so that the former default loses it: with ids 1, 2 and
      // 3 and payload 2 the marks become false, true, false.
      for (const address of state.address) address.field_p_c_default = sameId(address.entity_id, payload);
    })
    .addCase(actions.deleteAddressSuccess, (state, { payload }) => {
      // Compares through sameId, as the default mark does, so both agree on which address is
      // meant.
      state.address = state.address.filter(({ entity_id }) => !sameId(entity_id, payload));
    })
    .addCase(resetAllCachingData, () => initialState),
);

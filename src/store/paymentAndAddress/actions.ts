/*
 * Defines the Redux actions for payment cards and delivery addresses. Each operation takes its
 * type strings from asyncTypes, so that its request and its outcomes share one base name. Requests
 * carry the input, successes carry what the reducer needs to update its lists, and the failures
 * end a loading flag.
 */
import { createAction } from '@reduxjs/toolkit';

import type { DeliveryAddress, PaymentCard } from '@/foundation/records/delivery';
import type { EntityId } from '@/foundation/records/paging';

import { asyncTypes } from '../asyncTypes';
import type * as payloads from './types';

/**
 * Each call yields a group with REQUEST, SUCCESS and FAILED types; an operation uses just those it
 * needs. GET_LOCATION, for one, has a request alone.
 */
const GET_CARDS = asyncTypes('GET_CARDS');
const ADD_NEW_CARD = asyncTypes('ADD_NEW_CARD');
const DELETE_CARD = asyncTypes('DELETE_CARD');
const GET_ADDRESS = asyncTypes('GET_ADDRESS');
const ADD_ADDRESS = asyncTypes('ADD_ADDRESS');
const EDIT_ADDRESS = asyncTypes('EDIT_ADDRESS');
const DELETE_ADDRESS = asyncTypes('DELETE_ADDRESS');
const GET_LOCATION = asyncTypes('GET_LOCATION');

// Payment cards.
export const getCardsRequest = createAction(GET_CARDS.REQUEST);
/**
 * The full list of cards, which replaces the held one.
 */
export const getCardsSuccess = createAction<PaymentCard[]>(GET_CARDS.SUCCESS);
export const getCardsFailed = createAction(GET_CARDS.FAILED);
export const addNewCardRequest = createAction<payloads.NewCardPayload>(ADD_NEW_CARD.REQUEST);
/**
 * The single new card, which is appended to the held ones.
 */
export const addNewCardSuccess = createAction<PaymentCard>(ADD_NEW_CARD.SUCCESS);
/**
 * The text to show; without one the reducer stores an empty text.
 */
export const addNewCardFailed = createAction<string | undefined>(ADD_NEW_CARD.FAILED);
export const deleteCardRequest = createAction<payloads.DeleteCardPayload>(DELETE_CARD.REQUEST);
/** The token of the card that is gone. */
export const deleteCardsSuccess = createAction<string>(DELETE_CARD.SUCCESS);

// Delivery addresses.
export const getAddressRequest = createAction(GET_ADDRESS.REQUEST);
export const getAddressSuccess = createAction<DeliveryAddress[]>(GET_ADDRESS.SUCCESS);
export const getAddressFailed = createAction(GET_ADDRESS.FAILED);
export const getLocationRequest = createAction<payloads.LocationPayload>(GET_LOCATION.REQUEST);
export const addNewAddressRequest = createAction<payloads.NewAddressPayload>(ADD_ADDRESS.REQUEST);
export const editAddressRequest = createAction<payloads.EditAddressPayload>(EDIT_ADDRESS.REQUEST);
/** The address that is the default now. */
export const editAddressSuccess = createAction<EntityId>(EDIT_ADDRESS.SUCCESS);
export const deleteAddressRequest = createAction<payloads.DeleteAddressPayload>(DELETE_ADDRESS.REQUEST);
/**
 * The id of the address to take out of the held list.
 */
export const deleteAddressSuccess = createAction<EntityId>(DELETE_ADDRESS.SUCCESS);

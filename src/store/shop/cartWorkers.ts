import { cartRequests } from '@/services/cartRequests';

import { askForSession } from '../auth/session';
import { call, put, type Worker } from '../effects';
import { latest } from '../latest';
import { getCartInfoRequest, getCartInfoSuccess, getTokenCartGuestRequest, getTokenCartGuestSuccess } from './actions';

/** The caller hears of it even when a newer request takes over. */
function* openGuestCart(payload?: { callback?: (done: boolean) => void } | null): Worker {
  let isOpen = false;
  try {
    yield* put(getTokenCartGuestSuccess(yield* call(cartRequests.getTokenCartGuest)));
    isOpen = true;
  } catch {
    // A guest can look around without a cart.
  } finally {
    payload?.callback?.(isOpen);
  }
}

function* countCart(): Worker {
  try {
    const carts = yield* askForSession(cartRequests.getCartInfo);
    if (carts) yield* put(getCartInfoSuccess(carts));
  } catch {
    // The count stays as it was.
  }
}

export const cartWorkers = [latest(getTokenCartGuestRequest, openGuestCart), latest(getCartInfoRequest, countCart)];

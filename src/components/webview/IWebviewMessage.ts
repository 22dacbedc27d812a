import type { WebviewMessageType } from '@/foundation/constants/WebviewMessageType';
import type { EntityId } from '@/foundation/records/paging';

/** What a page of the web site tells the app; which fields come depends on the type. */
export interface IWebviewMessage {
  type: WebviewMessageType;
  /** The number of items now in the cart. */
  totalQuantity?: number;
  orderId?: EntityId;
  arrVoucher?: { promo?: unknown[]; voucher?: unknown[] };
  arrayVoucherMapping?: unknown[];
  /** The product whose favourite mark has changed. */
  prodID?: EntityId;
  /** The product to open. */
  itemId?: EntityId;
  /** `value` is the JSON text of the event's fields. */
  eventData?: { name?: string; value?: string };
}

/** The bridge encodes the page's own text once more. Anything else that arrives is no message. */
export const readMessage = (text: string): IWebviewMessage | undefined => {
  try {
    const { webview } = JSON.parse(JSON.parse(text)) as { webview?: IWebviewMessage };
    return typeof webview?.type === 'string' ? webview : undefined;
  } catch {
    return undefined;
  }
};

import { getRandomNumber } from './random';

type Amount = string | number | null | undefined;

/** A block of eight characters out of a hexadecimal text; its first two are always the same. */
const hexBlock = (hex: string) => hex.slice(2).padEnd(8, '0').slice(0, 8);
const randomBlock = () => hexBlock(getRandomNumber().toString(16));
const dashed = (block: string) => `-${block.slice(0, 4)}-${block.slice(4)}`;

export const NumberUtils = {
  /** Philippine pesos, as ₱1,234.50. */
  formatMoney(price: Amount) {
    const value = Number(price || 0);
    if (!Number.isFinite(value)) return '₱0.00';
    // Moves the decimal point in the text: 1.005 times 100 is less than 100.5.
    const cents = Math.round(Number(`${Math.abs(value)}e2`));
    const [whole = '', decimals] = (Number.isFinite(cents) ? cents / 100 : Math.abs(value)).toFixed(2).split('.');
    return `₱${value < 0 && cents > 0 ? '-' : ''}${whole.replace(/\B(?=(\d{3})+$)/g, ',')}.${decimals}`;
  },

  /** Shortens thousands, as 1.2k and 12.3k. Digits are cut off, never rounded. */
  formatNumber(count: Amount) {
    const value = Number(count);
    const digits = String(count ?? 0);
    if (value > 1000 && value < 10_000) return `${digits.slice(0, 1)}.${digits.slice(1, 2)}k`;
    if (value >= 10_000 && value < 100_000) return `${digits.slice(0, 2)}.${digits.slice(2, 3)}k`;
    return digits;
  },

  validDiscount: (discount: Amount) => Boolean(Number(String(discount ?? '').replace('%', ''))),

  /** The digits behind a minus; screens add the "%". */
  discountPercentNumber: (discount: string | number) => `-${String(discount).replace(/[%-]/g, '')}`,

  isEven: (value: number) => value % 2 === 0,

  nextUUID: () => hexBlock(Date.now().toString(16)) + dashed(randomBlock()) + dashed(randomBlock()) + randomBlock(),
};

export const { formatMoney } = NumberUtils;

/** Shortens a price, such as 45.67K or 1.99M. It is never rounded up, and text that isn't a number stays. */
export function formatPrice(price: string | number) {
  const amount = Number(price);
  if (amount > 999_999) return `${Math.floor(amount / 10_000) / 100}M`;
  if (amount > 999) return `${Math.floor(amount / 10) / 100}K`;
  return String(price).replace(/\d(?=(\d{3})+(?!\d))/g, '$&,');
}

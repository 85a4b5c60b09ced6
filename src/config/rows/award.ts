/** A reward or a price: so many of one thing. `type` is an `eItemType`, `id` an id of that kind. */
export interface Award {
  type: number;
  id: number;
  count: number;
}

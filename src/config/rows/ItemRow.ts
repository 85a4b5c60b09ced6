/** What every row has that stands for an item. */
export interface ItemRow {
  id: number;
  name: string;
  icon: string;
  des?: string;
  showIcon?: string;
  quality?: number;
  haveNoJump?: number;
  manId?: number;
}

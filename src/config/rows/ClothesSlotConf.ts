declare module '#config/ConfigUtil' {
  interface Tables {
    /** [slot id, as the skills name it] */
    ClothesSlotConf: Record<number, ClothesSlotConf>;
  }
}

/** The clothes that a card's skill raises. */
export interface ClothesSlotConf {
  /** Clothes types, or lists of them. */
  pos: (number | number[])[];
}

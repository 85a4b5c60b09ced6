import type { GuestSearch } from '#game/module/dressUp/DressUpModel';
import type { Award } from './award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    GuestConf: Record<number, GuestConf>;
    /** A conversation: [topic id] */
    GuestTopicConf: Record<number, GuestTopicConf>;
    /** A line of what is known about a guest: [info id] */
    GuestInfoConf: Record<number, GuestInfoConf>;
    GuestMessageConf: Record<number, GuestMessageConf>;
    /** What guests leave behind: [item id] */
    GuestItemConf: Record<number, GuestItemConf>;
  }
}

export interface GuestConf {
  id: number;
  name: string;
  /** 1 male. */
  sex: number;
  age: number;
  occupation: string;
}

export interface GuestTopicConf {
  id: number;
  guestId: number;
  /** What is known about the guest once all topics with this id have ended. */
  infoId: number;
  name: string;
}

export interface GuestInfoConf {
  id: number;
  guestId: number;
  name: string;
  rec: string;
}

export interface GuestMessageConf {
  id: number;
  topicId: number;
  /** An `eGuestMessage`. */
  type: number;
  /** The guest's line, or what the player then says for each of her choices. */
  content?: string[];
  options?: string[];
  tips?: string;
  /** What the guest left (its id), gives, or wishes to wear. */
  item?: number | Award | GuestSearch[];
  /** What follows: 0 ends the conversation, -1 breaks it off. The server decides after a choice. */
  next: number[];
}

export interface GuestItemConf {
  id: number;
  name: string;
  /** Told once the reward has been taken. */
  des: string;
  businessId: number;
  reward: Award[];
}

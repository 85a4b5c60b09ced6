import { WishDrawEffView } from './bottle/WishDrawEffView.ts';
import { WishDrawItem } from './bottle/WishDrawItem.ts';
import { WishPopo } from './bottle/WishPopo.ts';
import { DiamondTipsView } from './dialogs/DiamondTipsView.ts';
import { UseItemWishView } from './dialogs/UseItemWishView.ts';
import { WishAdPanel } from './dialogs/WishAdPanel.ts';
import { NewWishDrawEffView } from './draw/NewWishDrawEffView.ts';
import { NewWishPopo } from './draw/NewWishPopo.ts';
import { CustomWishView } from './pool/CustomWishView.ts';
import { WeekWishView } from './pool/WeekWishView.ts';
import { WishButton } from './pool/WishButton.ts';
import { WishView } from './pool/WishView.ts';
import { NextWeekPreview } from './previews/NextWeekPreview.ts';
import { TreasureItem } from './previews/TreasureItem.ts';
import { TreasureListView } from './previews/TreasureListView.ts';
import { TreasureView } from './previews/TreasureView.ts';

export default {
  WishView,
  CustomWishView,
  WeekWishView,
  WishButton,
  UseItemWishView,
  WishAdPanel,
  DiamondTipsView,
  NewWishDrawEffView,
  NewWishPopo,
  WishDrawEffView,
  WishDrawItem,
  WishPopo,
  TreasureView,
  TreasureListView,
  TreasureItem,
  NextWeekPreview,
};

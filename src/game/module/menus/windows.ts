import { ClothsListView } from './ClothsListView.ts';
import { PosterListItemRander, TujianListItemRender } from './PosterListItemRander.ts';
import { PosterListView } from './PosterListView.ts';
import { TujianListView } from './TujianListView.ts';
import { WanFaListView } from './WanFaListView.ts';

export default {
  PosterListView,
  ClothsListView,
  TujianListView,
  WanFaListView,
  PosterListItemRander,
  TujianListItemRender,
};

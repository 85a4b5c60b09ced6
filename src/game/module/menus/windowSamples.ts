import { ClothBtnList } from '#common/widgets/menus/menuButtons';

export default { PosterListView: () => [{ btnList: ClothBtnList.btnList, title: ClothBtnList.title }] };

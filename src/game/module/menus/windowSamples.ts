import { ClothBtnList } from '#common/widgets/menuButtons';

export default { PosterListView: () => [{ btnList: ClothBtnList.btnList, title: ClothBtnList.title }] };

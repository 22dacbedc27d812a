// basics
export { BaseText } from './basics/BaseText';
export { ExpandableView } from './basics/ExpandableView';
export { HighlightText } from './basics/HighlightText';
export { HorizontalSpace } from './basics/HorizontalSpace';
export { MediaPlaceHolder } from './basics/MediaPlaceHolder';
export { NetWorkImage } from './basics/NetWorkImage';
export { Pressable } from './basics/Pressable';
export { ProgressBar } from './basics/ProgressBar';
export { shade } from './basics/shade';
export { Stars } from './basics/Stars';
export { Text } from './basics/Text';
export { TouchableText } from './basics/TouchableText';
export { VerticalSpace } from './basics/VerticalSpace';

// buttons
export { ButtonSubmit } from './buttons/ButtonSubmit';
export { CheckBox } from './buttons/CheckBox';
export { ItemInteractive } from './buttons/ItemInteractive';
export { RadioButton } from './buttons/RadioButton';
export { SettingButton } from './buttons/SettingButton';
export { ShareButton } from './buttons/ShareButton';
export { Toggle } from './buttons/Toggle';
export { useShareResource } from './buttons/useShareResource';

// forms
export { AuthenticationView } from './forms/AuthenticationView';
export { CheckDeveloperMode } from './forms/CheckDeveloperMode';
export { Controller } from './forms/Controller';
export { FieldLabel } from './forms/FieldLabel';
export { ForgotPasswordView } from './forms/ForgotPasswordView';
export { FormInput } from './forms/FormInput';
export { FormScroll } from './forms/FormScroll';
export { FormSheet } from './forms/FormSheet';
export { OTPView } from './forms/OTPView';
export { PasswordRequirementList } from './forms/PasswordRequirementList';
export { PickerInput } from './forms/PickerInput';
export { TextInput } from './forms/TextInput';
export { VerifyItsYou } from './forms/VerifyItsYou';

// games
export { GameConfetti } from './games/GameConfetti';
export { GameResult } from './games/GameResult';

// headers
export { AppHeaderSearchBar } from './headers/AppHeaderSearchBar';
export { AppHeaderTitle } from './headers/AppHeaderTitle';
export { BackButton } from './headers/BackButton';
export { CartButton } from './headers/CartButton';
export { CartIcon } from './headers/CartIcon';
export { Header } from './headers/Header';
export { HeaderApp } from './headers/HeaderApp';
export { HeaderScreenMainTab } from './headers/HeaderScreenMainTab';
export { HeaderSearch } from './headers/HeaderSearch';
export { MenuAvatar } from './headers/MenuAvatar';
export { SearchBar } from './headers/SearchBar';
export { TabBarIcon } from './headers/TabBarIcon';

// lists
export { AdBanner } from './lists/AdBanner';
export { Carousel } from './lists/Carousel';
export { ContentTagList } from './lists/ContentTagList';
export { FeaturedCarousel } from './lists/FeaturedCarousel';
export { FlatListCustomIndicator } from './lists/FlatListCustomIndicator';
export { List } from './lists/List';
export { ListFooter } from './lists/ListFooter';
export { openResource } from './lists/openResource';
export { Pagination } from './lists/Pagination';
export { RecipesList } from './lists/RecipesList';
export { type Resource, ResourceCard } from './lists/ResourceCard';
export { ResourceInfo } from './lists/ResourceInfo';
export { RowItemSearch } from './lists/RowItemSearch';
export { ScrollViewCustomIndicator } from './lists/ScrollViewCustomIndicator';
export { SortFilterView } from './lists/SortFilterView';
export { type TopTabHandle, TopTabView } from './lists/TopTabView';
export { useResourceList } from './lists/useResourceList';

// markup
export { RenderHtml } from './markup/RenderHtml';

// people
export { Avatar } from './people/Avatar';
export { AvatarBadge } from './people/AvatarBadge';
export { BadgeView } from './people/BadgeView';
export { UserLevelProgress } from './people/UserLevelProgress';

// popup
export { LocationPopupView } from './popup/LocationPopupView';

// saving
export { ChooseFolderToSaveResource } from './saving/ChooseFolderToSaveResource';
export { CreateNewMyFolder } from './saving/CreateNewMyFolder';
export { EditMyFolder } from './saving/EditMyFolder';
export { FlagResourcesFlowUtils } from './saving/FlagResourcesFlowUtils';
export { type ICreateFolderFormData } from './saving/FolderNameSheet';
export { SaveButton } from './saving/SaveButton';
export { useSaveToggle } from './saving/useSaveToggle';

// states
export { ArticleEmpty } from './states/ArticleEmpty';
export { EmptyRecipes } from './states/EmptyRecipes';
export { LoadProblem } from './states/LoadProblem';
export { MyFavoriteDiscussionsListEmpty } from './states/MyFavoriteDiscussionsListEmpty';
export { MyFavoriteProductsListEmpty } from './states/MyFavoriteProductsListEmpty';
export { Nothing } from './states/Nothing';
export { PageTrouble } from './states/PageTrouble';
export { PlaceHolderGrid } from './states/PlaceHolderGrid';
export { PlaceHolderList } from './states/PlaceHolderList';
export { ProductSkeleton } from './states/ProductSkeleton';
export { RecipeEmpty } from './states/RecipeEmpty';
export { TopicListEmpty } from './states/TopicListEmpty';

// video
export { ProductVideo } from './video/ProductVideo';
export { StreamingVideo } from './video/StreamingVideo';
export { YoutubeVideo } from './video/YoutubeVideo';

// webview
export type { IWebviewMessage } from './webview/IWebviewMessage';
export { TAVWebview, type TAVWebviewRefType } from './webview/TAVWebview';

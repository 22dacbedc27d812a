/**
 * The vector icons by name. One stroke for all: plain icons come from the icon library, one file
 * each, and the app's own drawings from `art/icons`. Screens shown before the main drawer don't
 * import this table, so the drawing library stays out of the start.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import Bell from 'lucide-react-native/icons/bell';
import BellRing from 'lucide-react-native/icons/bell-ring';
import BookOpenText from 'lucide-react-native/icons/book-open-text';
import Bookmark from 'lucide-react-native/icons/bookmark';
import Cake from 'lucide-react-native/icons/cake';
import Check from 'lucide-react-native/icons/check';
import ChefHat from 'lucide-react-native/icons/chef-hat';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clock from 'lucide-react-native/icons/clock';
import Copy from 'lucide-react-native/icons/copy';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import FingerprintPattern from 'lucide-react-native/icons/fingerprint-pattern';
import Flag from 'lucide-react-native/icons/flag';
import FolderPlus from 'lucide-react-native/icons/folder-plus';
import FaceSlightlyFrowning from 'lucide-react-native/icons/face-slightly-frowning';
import Globe from 'lucide-react-native/icons/globe';
import Heart from 'lucide-react-native/icons/heart';
import History from 'lucide-react-native/icons/history';
import ImagePlus from 'lucide-react-native/icons/image-plus';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import Link from 'lucide-react-native/icons/link';
import ListChecks from 'lucide-react-native/icons/list-checks';
import LockOpen from 'lucide-react-native/icons/lock-open';
import Mail from 'lucide-react-native/icons/mail';
import MapPin from 'lucide-react-native/icons/map-pin';
import Maximize from 'lucide-react-native/icons/maximize';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Minimize from 'lucide-react-native/icons/minimize';
import Minus from 'lucide-react-native/icons/minus';
import Package from 'lucide-react-native/icons/package';
import Phone from 'lucide-react-native/icons/phone';
import Plus from 'lucide-react-native/icons/plus';
import Printer from 'lucide-react-native/icons/printer';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Reply from 'lucide-react-native/icons/reply';
import Rocket from 'lucide-react-native/icons/rocket';
import ScanFace from 'lucide-react-native/icons/scan-face';
import ScanQrCode from 'lucide-react-native/icons/scan-qr-code';
import Search from 'lucide-react-native/icons/search';
import SendHorizontal from 'lucide-react-native/icons/send-horizontal';
import Settings2 from 'lucide-react-native/icons/settings-2';
import Share2 from 'lucide-react-native/icons/share-2';
import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import Star from 'lucide-react-native/icons/star';
import Store from 'lucide-react-native/icons/store';
import Sun from 'lucide-react-native/icons/sun';
import SwitchCamera from 'lucide-react-native/icons/switch-camera';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import Ticket from 'lucide-react-native/icons/ticket';
import TicketCheck from 'lucide-react-native/icons/ticket-check';
import TicketPercent from 'lucide-react-native/icons/ticket-percent';
import Trash from 'lucide-react-native/icons/trash';
import TriangleExclamationPoint from 'lucide-react-native/icons/triangle-exclamation-point';
import UserRound from 'lucide-react-native/icons/user-round';
import UserRoundCheck from 'lucide-react-native/icons/user-round-check';
import UserRoundMinus from 'lucide-react-native/icons/user-round-minus';
import UserRoundPlus from 'lucide-react-native/icons/user-round-plus';
import Users from 'lucide-react-native/icons/users';
import VenusAndMars from 'lucide-react-native/icons/venus-and-mars';
import Vote from 'lucide-react-native/icons/vote';
import X from 'lucide-react-native/icons/x';

import { Colors } from './Colors';
import { BackReverse } from './icons/BackReverse';
import { BottomLeftCorner } from './icons/BottomLeftCorner';
import { BottomRightCorner } from './icons/BottomRightCorner';
import { BronzeTier } from './icons/BronzeTier';
import { ButtonFacebook } from './icons/ButtonFacebook';
import { ButtonGoogle } from './icons/ButtonGoogle';
import { ButtonTiktok } from './icons/ButtonTiktok';
import { CheckEmpty } from './icons/CheckEmpty';
import { Checked } from './icons/Checked';
import { CheckedSuccess } from './icons/CheckedSuccess';
import { CircleCheckGreen } from './icons/CircleCheckGreen';
import { ClickToWinIcon } from './icons/ClickToWinIcon';
import { Close } from './icons/Close';
import { CloseBanner } from './icons/CloseBanner';
import { CloseChat } from './icons/CloseChat';
import { CloseDark } from './icons/CloseDark';
import { CloseLight } from './icons/CloseLight';
import { Congratulations } from './icons/Congratulations';
import { CrownTopUserIcon } from './icons/CrownTopUserIcon';
import { EventEmpty } from './icons/EventEmpty';
import { FacebookGeneral } from './icons/FacebookGeneral';
import { GoldTier } from './icons/GoldTier';
import { GoogleGeneral } from './icons/GoogleGeneral';
import { GreenCheck } from './icons/GreenCheck';
import { HeartBlueLarge } from './icons/HeartBlueLarge';
import { IconAppLogo } from './icons/IconAppLogo';
import { IconGame } from './icons/IconGame';
import { IconInstruction } from './icons/IconInstruction';
import { IconOptionChoosed } from './icons/IconOptionChoosed';
import { IconOptionUnChoosed } from './icons/IconOptionUnChoosed';
import { IconPlay } from './icons/IconPlay';
import { IconRanking } from './icons/IconRanking';
import { IconRedeem } from './icons/IconRedeem';
import { Liked } from './icons/Liked';
import { Medal } from './icons/Medal';
import { MediaAttachButton } from './icons/MediaAttachButton';
import { Offline } from './icons/Offline';
import { ProfileGuest } from './icons/ProfileGuest';
import { SearchEmpty } from './icons/SearchEmpty';
import { SilverTier } from './icons/SilverTier';
import { StarMemberShipTier } from './icons/StarMemberShipTier';
import { TiktokGeneral } from './icons/TiktokGeneral';
import { TopLeftCorner } from './icons/TopLeftCorner';
import { TopRightCorner } from './icons/TopRightCorner';
import { VoucherWhite } from './icons/VoucherWhite';
import { WheelIndicator } from './icons/WheelIndicator';
import { lineIcon } from './icons/lineIcon';
import { VariantDash } from './icons/VariantDash';

/**
 * These names are read from `Colors` once, when the module loads, and must stand above the table,
 * whose `lineIcon` calls use them at once. Each call fixes the colour of its entry, so one picture
 * in several colours needs several entries: `Bookmark` appears with `primary`, `white` and
 * `green1`, and `Trash` with `red` for `IconTrash` but `grey1` for `IconTrashDisabled`. A colour
 * that a new entry needs has to be added to this list first. Changing a value in `Colors` reaches
 * all entries that take it from here, while the drawings imported from `icons/` don't get their
 * colours through this line.
 */
const { black1, green1, grey1, grey2, grey3, primary, red, white, yellow2 } = Colors;

/**
 * The key is the name that the app uses, and it need not match the picture: `HousePartnerIcon` is
 * built from `Package`, `LoseGame` from `FaceSlightlyFrowning`. In `Cake: lineIcon(Cake, primary,
 * 22)` the second `Cake` is the imported picture, not the entry. Entries without a colon take the
 * imported drawing as it is, so renaming such an import also renames the key. The `lineIcon` calls
 * run once, at load, and all users of an entry share its result. Some pairs differ in a single
 * option: `BookmarkTopicFill` adds `filled` to `BookmarkTopic`, and `UnusedVerticalIcon` adds
 * `turned` to `UnusedHorizontalIcon`.
 */
export const ImageSvgs = {
  AddImage: lineIcon(ImagePlus, primary, 28),
  ArrowDown: lineIcon(ChevronDown, grey3, 20),
  ArrowDownBlack: lineIcon(ChevronDown, black1, 20),
  ArrowRightBlack: lineIcon(ChevronRight, black1, 20),
  ArrowsReply: lineIcon(Reply, grey3, 16),
  Back: lineIcon(ArrowLeft, black1, 24),
  BackReverse,
  BackWhite: lineIcon(ArrowLeft, white, 24),
  BookmarkTopic: lineIcon(Bookmark, primary, 22),
  BookmarkTopicFill: lineIcon(Bookmark, primary, 22, { filled: true }),
  BookmarkWhite: lineIcon(Bookmark, white, 20),
  BottomLeftCorner,
  BottomRightCorner,
  BronzeTier,
  BurgerMenuBlue: lineIcon(LayoutGrid, primary, 28),
  ButtonFacebook,
  ButtonGoogle,
  ButtonTiktok,
  Cake: lineIcon(Cake, primary, 22),
  CartBlue: lineIcon(ShoppingCart, primary, 24),
  CartWhite: lineIcon(ShoppingCart, white, 24),
  ChatBlack: lineIcon(MessageCircle, black1, 16),
  ChatBlue: lineIcon(MessageCircle, primary, 20),
  ChatWhite: lineIcon(MessageCircle, white, 18),
  CheckBlue: lineIcon(Check, primary, 20),
  CheckEmpty,
  CheckGreen: lineIcon(Check, green1, 20),
  CheckList: lineIcon(ListChecks, white, 24),
  CheckOrientation: lineIcon(Check, white, 20),
  Checked,
  CheckedSuccess,
  CircleCheckGreen,
  ClearBorder: lineIcon(CircleX, primary, 16),
  ClearGrey: lineIcon(X, grey2, 24),
  ClearWhite: lineIcon(X, white, 20),
  ClickToWinIcon,
  Clipboard: lineIcon(Copy, primary, 20),
  ClockPartnerIcon: lineIcon(Clock, primary, 18),
  Close,
  CloseBanner,
  CloseBlack: lineIcon(X, black1, 20),
  CloseChat,
  CloseDark,
  CloseLight,
  CommentCount: lineIcon(MessageCircle, white, 16),
  Congratulations,
  CrownTopUserIcon,
  Earth: lineIcon(Globe, primary, 22),
  EventEmpty,
  EyeBlue: lineIcon(Eye, primary, 20),
  EyeHide: lineIcon(EyeOff, grey2, 22),
  EyeLive: lineIcon(Eye, white, 14),
  EyeShow: lineIcon(Eye, grey2, 22),
  FaceDectect: lineIcon(ScanFace, primary, 64, { stroke: 1.5 }),
  FacebookGeneral,
  Faq: lineIcon(CircleQuestionMark, primary, 18),
  FingerPrint: lineIcon(FingerprintPattern, primary, 64, { stroke: 1.5 }),
  FollowersPartnerIcon: lineIcon(Users, primary, 18),
  FullScreenLive: lineIcon(Maximize, white, 22),
  FullscreenHideLive: lineIcon(Minimize, white, 22),
  GetStarted: lineIcon(Rocket, primary, 18),
  GoldTier,
  GoogleGeneral,
  GreenCheck,
  Guideline: lineIcon(BookOpenText, primary, 18),
  HeartBlue: lineIcon(Heart, primary, 22),
  HeartBlueLarge,
  HistoryGrey: lineIcon(History, grey2, 18),
  HousePartnerIcon: lineIcon(Package, primary, 18),
  IconAppLogo,
  IconBell: lineIcon(Bell, primary, 22),
  IconBookmarkFillGreen: lineIcon(Bookmark, green1, 22, { filled: true }),
  IconBookmarkStroke: lineIcon(Bookmark, white, 22),
  IconCreate: lineIcon(FolderPlus, primary, 24),
  IconGame,
  IconInstruction,
  IconLink: lineIcon(Link, primary, 24),
  IconOptionChoosed,
  IconOptionUnChoosed,
  IconPlay,
  IconRanking,
  IconRedeem,
  IconTip: lineIcon(Lightbulb, white, 24),
  IconTrash: lineIcon(Trash, red, 22),
  IconTrashDisabled: lineIcon(Trash, grey1, 22),
  InconMinusGreen: lineIcon(Minus, green1, 20),
  LargeArrowDownBlack: lineIcon(ChevronDown, black1, 32),
  LikeBlue: lineIcon(ThumbsUp, primary, 20),
  Liked,
  Location: lineIcon(MapPin, primary, 20),
  LoseGame: lineIcon(FaceSlightlyFrowning, white, 32),
  LoveFullBlue: lineIcon(Heart, primary, 22, { filled: true }),
  LoveFullSmall: lineIcon(Heart, primary, 14, { filled: true }),
  Mail: lineIcon(Mail, primary, 22),
  Mail1: lineIcon(Mail, primary, 20),
  Medal,
  MediaAttachButton,
  MemberBlack: lineIcon(Users, black1, 16),
  MinusBlack: lineIcon(Minus, black1, 20),
  MinusCheck: lineIcon(Minus, grey2, 18),
  NotificationGeneral: lineIcon(Bell, primary, 24),
  Offline,
  OtherGender: lineIcon(VenusAndMars, primary, 22),
  Phone: lineIcon(Phone, primary, 22),
  Phone1: lineIcon(Phone, primary, 20),
  PlusBlack: lineIcon(Plus, black1, 20),
  PrinterBlue: lineIcon(Printer, primary, 22),
  Profile: lineIcon(UserRound, primary, 22),
  ProfileGuest,
  QRCodeIcon: lineIcon(ScanQrCode, primary, 24),
  RatingPartnerIcon: lineIcon(Star, primary, 18),
  RecipeDetailLive: lineIcon(ChefHat, primary, 22),
  Report: lineIcon(Flag, primary, 20),
  RingEvent: lineIcon(Bell, primary, 20),
  RingEventFillBlue: lineIcon(BellRing, primary, 20, { filled: true }),
  SearchEmpty,
  SearchGrey: lineIcon(Search, grey2, 20),
  SearchWhite: lineIcon(Search, white, 24),
  SendBlue: lineIcon(SendHorizontal, primary, 22),
  SendWhite: lineIcon(SendHorizontal, white, 22),
  SettingOrientation: lineIcon(Settings2, white, 22),
  ShareBlue: lineIcon(Share2, primary, 20),
  ShareBlueLarge: lineIcon(Share2, primary, 28),
  ShareWhite: lineIcon(Share2, white, 22),
  SilverTier,
  SpaceRefresh: lineIcon(RefreshCw, primary, 24),
  StarEmptyBlue: lineIcon(Star, primary, 20),
  StarEmptyGrey: lineIcon(Star, grey1, 20),
  StarMemberShipTier,
  StickJoined: lineIcon(Check, green1, 18, { stroke: 3 }),
  StoreIconLive: lineIcon(Store, primary, 22),
  Sun: lineIcon(Sun, yellow2, 24),
  SwitchCamera: lineIcon(SwitchCamera, white, 24),
  ThreeDotButton: lineIcon(Ellipsis, black1, 24),
  ThreeDotButtonSmall: lineIcon(Ellipsis, black1, 18),
  TiktokGeneral,
  TopLeftCorner,
  TopRightCorner,
  UnusedHorizontalIcon: lineIcon(Ticket, grey2, 20),
  UnusedVerticalIcon: lineIcon(Ticket, grey2, 20, { turned: true }),
  UsedHorizontalIcon: lineIcon(TicketCheck, primary, 20),
  UsedVerticalIcon: lineIcon(TicketCheck, primary, 20, { turned: true }),
  UserFollow: lineIcon(UserRoundPlus, white, 18),
  UserFollwing: lineIcon(UserRoundCheck, primary, 18),
  UserJoinCount: lineIcon(Users, white, 16),
  UserLive: lineIcon(UserRound, white, 16),
  UserLiveBlue: lineIcon(UserRound, primary, 16),
  UserUnblock: lineIcon(LockOpen, primary, 18),
  UserUnfollow: lineIcon(UserRoundMinus, primary, 20),
  VariantDash,
  ViewBlue: lineIcon(Eye, primary, 18),
  VoteDialogIcon: lineIcon(Vote, primary, 22),
  VoucherBlue: lineIcon(TicketPercent, primary, 20),
  VoucherWhite,
  WarningBlue: lineIcon(TriangleExclamationPoint, primary, 24),
  WarningOutline: lineIcon(TriangleExclamationPoint, red, 24),
  WheelIndicator,
};

/**
 * The union of the table's keys, so a new entry becomes a valid name without a second list to keep
 * in step. It works because the table has no type annotation: with `Record<string, …>` any text
 * would pass. `'Sun'` is accepted and `'sun'` is a type error, and removing or renaming an entry
 * makes the places that still use its old name as an `IconName` fail to compile. The check ends
 * there: a name that arrives as plain text at run time must be compared with the keys of the
 * table. Code that needs only this type can use `import type`, which is erased and doesn't load
 * the icons.
 */
export type IconName = keyof typeof ImageSvgs;

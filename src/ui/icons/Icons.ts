/*
 * Maps the names screens use to drawings from two sources: Lucide icon data, which `outline` turns
 * into components, and ready components from the art, brand, logo and mark modules. Each entry of
 * the table is a function without arguments, so `outline` runs for it only when that function is
 * called. The table goes through `byUse`, and its result is what the app imports. A name often
 * differs from its picture, and several names can share one picture, so to redraw a single use
 * change its entry and leave the import alone. The test walks the entries of the result, so a new
 * drawing is tested without further work.
 */
import { __iconData as Activity } from 'lucide-react-native/icons/activity';
import { __iconData as ArrowBigDown } from 'lucide-react-native/icons/arrow-big-down';
import { __iconData as ArrowBigUp } from 'lucide-react-native/icons/arrow-big-up';
import { __iconData as ArrowDown } from 'lucide-react-native/icons/arrow-down';
import { __iconData as ArrowLeft } from 'lucide-react-native/icons/arrow-left';
import { __iconData as ArrowUp } from 'lucide-react-native/icons/arrow-up';
import { __iconData as ArrowUpDown } from 'lucide-react-native/icons/arrow-up-down';
import { __iconData as ArrowUpRight } from 'lucide-react-native/icons/arrow-up-right';
import { __iconData as AtSign } from 'lucide-react-native/icons/at-sign';
import { __iconData as BadgeCheck } from 'lucide-react-native/icons/badge-check';
import { __iconData as BadgePercent } from 'lucide-react-native/icons/badge-percent';
import { __iconData as Bell } from 'lucide-react-native/icons/bell';
import { __iconData as BellPlus } from 'lucide-react-native/icons/bell-plus';
import { __iconData as BellRing } from 'lucide-react-native/icons/bell-ring';
import { __iconData as Calculator } from 'lucide-react-native/icons/calculator';
import { __iconData as CalendarCheck } from 'lucide-react-native/icons/calendar-check';
import { __iconData as CalendarDays } from 'lucide-react-native/icons/calendar-days';
import { __iconData as Camera } from 'lucide-react-native/icons/camera';
import { __iconData as ChartCandlestick } from 'lucide-react-native/icons/chart-candlestick';
import { __iconData as ChartPie } from 'lucide-react-native/icons/chart-pie';
import { __iconData as Check } from 'lucide-react-native/icons/check';
import { __iconData as ChevronDown } from 'lucide-react-native/icons/chevron-down';
import { __iconData as ChevronLeft } from 'lucide-react-native/icons/chevron-left';
import { __iconData as ChevronRight } from 'lucide-react-native/icons/chevron-right';
import { __iconData as Circle } from 'lucide-react-native/icons/circle';
import { __iconData as CircleCheck } from 'lucide-react-native/icons/circle-check';
import { __iconData as CircleAlert } from 'lucide-react-native/icons/circle-exclamation-point';
import { __iconData as CirclePlus } from 'lucide-react-native/icons/circle-plus';
import { __iconData as CircleQuestionMark } from 'lucide-react-native/icons/circle-question-mark';
import { __iconData as CircleUserRound } from 'lucide-react-native/icons/circle-user-round';
import { __iconData as CircleX } from 'lucide-react-native/icons/circle-x';
import { __iconData as Clock } from 'lucide-react-native/icons/clock';
import { __iconData as Copy } from 'lucide-react-native/icons/copy';
import { __iconData as CornerUpLeft } from 'lucide-react-native/icons/corner-up-left';
import { __iconData as PlainCrown } from 'lucide-react-native/icons/crown';
import { __iconData as Ellipsis } from 'lucide-react-native/icons/ellipsis';
import { __iconData as EllipsisVertical } from 'lucide-react-native/icons/ellipsis-vertical';
import { __iconData as ExternalLink } from 'lucide-react-native/icons/external-link';
import { __iconData as Eye } from 'lucide-react-native/icons/eye';
import { __iconData as SmilePlus } from 'lucide-react-native/icons/face-slightly-smiling-plus';
import { __iconData as FingerprintPattern } from 'lucide-react-native/icons/fingerprint-pattern';
import { __iconData as Flag } from 'lucide-react-native/icons/flag';
import { __iconData as Gift } from 'lucide-react-native/icons/gift';
import { __iconData as Heart } from 'lucide-react-native/icons/heart';
import { __iconData as Image } from 'lucide-react-native/icons/image';
import { __iconData as Info } from 'lucide-react-native/icons/info';
import { __iconData as LayoutDashboard } from 'lucide-react-native/icons/layout-dashboard';
import { __iconData as LayoutGrid } from 'lucide-react-native/icons/layout-grid';
import { __iconData as LayoutList } from 'lucide-react-native/icons/layout-list';
import { __iconData as Link2 } from 'lucide-react-native/icons/link-horizontal';
import { __iconData as ListFilter } from 'lucide-react-native/icons/list-filter';
import { __iconData as Lock } from 'lucide-react-native/icons/lock';
import { __iconData as LockKeyhole } from 'lucide-react-native/icons/lock-keyhole';
import { __iconData as LogOut } from 'lucide-react-native/icons/log-out';
import { __iconData as Mail } from 'lucide-react-native/icons/mail';
import { __iconData as Menu } from 'lucide-react-native/icons/menu';
import { __iconData as MessageCircle } from 'lucide-react-native/icons/message-circle';
import { __iconData as MessageSquare } from 'lucide-react-native/icons/message-square';
import { __iconData as MessageSquareHeart } from 'lucide-react-native/icons/message-square-heart';
import { __iconData as MessageSquareQuote } from 'lucide-react-native/icons/message-square-quote';
import { __iconData as MessageSquareText } from 'lucide-react-native/icons/message-square-text';
import { __iconData as MessagesSquare } from 'lucide-react-native/icons/messages-square';
import { __iconData as Moon } from 'lucide-react-native/icons/moon';
import { __iconData as Newspaper } from 'lucide-react-native/icons/newspaper';
import { __iconData as OctagonAlert } from 'lucide-react-native/icons/octagon-exclamation-point';
import { __iconData as Paperclip } from 'lucide-react-native/icons/paperclip';
import { __iconData as Pencil } from 'lucide-react-native/icons/pencil';
import { __iconData as Plus } from 'lucide-react-native/icons/plus';
import { __iconData as RefreshCw } from 'lucide-react-native/icons/refresh-cw';
import { __iconData as Reply } from 'lucide-react-native/icons/reply';
import { __iconData as RotateCw } from 'lucide-react-native/icons/rotate-cw';
import { __iconData as ScanFace } from 'lucide-react-native/icons/scan-face';
import { __iconData as Search } from 'lucide-react-native/icons/search';
import { __iconData as Send } from 'lucide-react-native/icons/send';
import { __iconData as SendHorizontal } from 'lucide-react-native/icons/send-horizontal';
import { __iconData as Settings } from 'lucide-react-native/icons/settings';
import { __iconData as ShieldCheck } from 'lucide-react-native/icons/shield-check';
import { __iconData as ShoppingBag } from 'lucide-react-native/icons/shopping-bag';
import { __iconData as Smartphone } from 'lucide-react-native/icons/smartphone';
import { __iconData as Sparkles } from 'lucide-react-native/icons/sparkles';
import { __iconData as SquareArrowUpRight } from 'lucide-react-native/icons/square-arrow-up-right';
import { __iconData as SquarePen } from 'lucide-react-native/icons/square-pen';
import { __iconData as Star } from 'lucide-react-native/icons/star';
import { __iconData as Sun } from 'lucide-react-native/icons/sun';
import { __iconData as Tag } from 'lucide-react-native/icons/tag';
import { __iconData as Timer } from 'lucide-react-native/icons/timer';
import { __iconData as Trash2 } from 'lucide-react-native/icons/trash';
import { __iconData as TriangleAlert } from 'lucide-react-native/icons/triangle-exclamation-point';
import { __iconData as UserRound } from 'lucide-react-native/icons/user-round';
import { __iconData as UserRoundCheck } from 'lucide-react-native/icons/user-round-check';
import { __iconData as UserRoundMinus } from 'lucide-react-native/icons/user-round-minus';
import { __iconData as UserRoundPen } from 'lucide-react-native/icons/user-round-pen';
import { __iconData as UserRoundPlus } from 'lucide-react-native/icons/user-round-plus';
import { __iconData as UserRoundX } from 'lucide-react-native/icons/user-round-x';
import { __iconData as UsersRound } from 'lucide-react-native/icons/users-round';
import { __iconData as X } from 'lucide-react-native/icons/x';

import { DeleteAccount, Signout, Update, WelcomeAuth, WelcomeOtp } from './art/account';
import { SendButton, Share } from './art/buttons';
import {
  CalLight,
  EmptyAlert,
  EmptyCoins,
  EmptyList,
  PortfolioEmpty,
  WatchlistAdded,
  WatchlistFirst,
} from './art/empty';
import { TrendBottomDark, TrendBottomLight, TrendTopDark, TrendTopLight } from './art/hub';
import { Ideas, Intro1, Language, Portfolios, WatchLight, WelcomeIntro } from './art/intro';
import { Crown, Cup } from './art/medals';
import { CryReact, HateReact, HeartReact, LaughReact } from './art/reactions';
import {
  ShortcutAlerts,
  ShortcutConverter,
  ShortcutMarketOverview,
  ShortcutRoi,
  ShortcutWatchlist,
} from './art/shortcuts';
import { Basic, Bigbang, Large, Market_view, Newbie, Testimonials } from './art/topics';
import { Instagram, Linkedin, Telegram, Twitter, Youtube } from './brands';
import { byUse } from './byUse';
import { Logo, LogoMark } from './logo';
import { RadioOn, Triangle } from './marks';
import { outline } from './outline';

/** Every drawing of the app by its name. */
export const Icons = byUse({
  // The functions look up the imported component, not the property of the same name: inside an
  // object literal a key is no variable. That is why `Logo: () => Logo` does not refer to itself.
  ShortcutWatchlist: () => ShortcutWatchlist,
  ShortcutAlerts: () => ShortcutAlerts,
  ShortcutRoi: () => ShortcutRoi,
  ShortcutConverter: () => ShortcutConverter,
  ShortcutMarketOverview: () => ShortcutMarketOverview,
  // A bare plus; `AddTransaction` has the same sign inside a circle.
  Add: () => outline(Plus),
  // Warnings differ by their frame: a triangle here, an octagon for `Report` and a circle for
  // `Toast_Warning`.
  AlarmArea: () => outline(TriangleAlert),
  Safe: () => outline(ShieldCheck),
  Intro1: () => Intro1,
  // Not the arrow of a reply notification: `NotifReply` uses `CornerUpLeft`, so changing one
  // leaves the other as it was.
  Reply: () => outline(Reply),
  Report: () => outline(OctagonAlert),
  Flag: () => outline(Flag),
  // The people icons share the `UserRound` figure and differ by the mark beside it: a cross here,
  // a pen for `Autor`, a plus for `NotifInvite`, a check for `NotifFollow`, a minus for `Unfollow`
  // and none for `User`.
  UserIgnore: () => outline(UserRoundX),
  Autor: () => outline(UserRoundPen),
  // The same picture as `Tab3`; a new search icon has to be set in both places to stay alike.
  Search: () => outline(Search),
  Calculator: () => outline(Calculator),
  CalLight: () => CalLight,
  // A bell with a plus, while `Bell` is the plain one and `NotifBell` the ringing one.
  Alarm: () => outline(BellPlus),
  // Three names are close here: `Send` is an outline, `Sent` is its horizontal form, and
  // `SendButton` is a component of its own that can take presses.
  Send: () => outline(Send),
  SendButton: () => SendButton,
  Logo: () => Logo,
  // An arrow with a shaft, unlike `LeftArrow` and `RightArrow`, which are chevrons.
  Back: () => outline(ArrowLeft),
  Convert: () => outline(ArrowUpDown),
  Down: () => outline(ChevronDown),
  Edit: () => outline(Pencil),
  LeftArrow: () => outline(ChevronLeft),
  RightArrow: () => outline(ChevronRight),
  // `closed` is passed for the big arrows, the hearts and the star, and for no other entry. Leave
  // it out and `outline` gets the bare data, as it does for most of the table.
  UpArrow: () => outline(ArrowBigUp, { closed: true }),
  DownArrow: () => outline(ArrowBigDown, { closed: true }),
  Setting: () => outline(Settings),
  Info: () => outline(Info),
  Exit: () => outline(LogOut),
  // A round bubble; `HubComment` has the square one, which is also the base of several chat
  // notifications.
  Comment: () => outline(MessageCircle),
  Filter: () => outline(ListFilter),
  // The mark without the rest of `Logo`, also used for `Tab1`.
  LogoIcon: () => LogoMark,
  // Upward signs come in three kinds: this thin arrow, the big closed `UpArrow`, and `ArrowAsc`,
  // which is the app's own `Triangle`.
  Asc: () => outline(ArrowUp),
  Desc: () => outline(ArrowDown),
  Clock: () => outline(Clock),
  // The same data and options as `Heart`, kept as a second name so that either use can be redrawn
  // alone.
  Like: () => outline(Heart, { closed: true }),
  // Already a component that picks its colour from the theme, so it does not pass through
  // `outline`. `ServicesShare` is a different picture, an arrow leaving a square.
  Share: () => Share,
  Source: () => outline(ExternalLink),
  Portfolios: () => Portfolios,
  Ideas: () => Ideas,
  // Brand marks come from their own module and not from Lucide.
  Telegram: () => Telegram,
  Instagram: () => Instagram,
  Twitter: () => Twitter,
  Linkedin: () => Linkedin,
  PercentCircle: () => outline(BadgePercent),
  Market_view: () => Market_view,
  Basic: () => Basic,
  Newbie: () => Newbie,
  Technical: () => outline(ChartCandlestick),
  Large: () => Large,
  Bigbang: () => Bigbang,
  Testimonials: () => Testimonials,
  EmptyCoins: () => EmptyCoins,
  Delete: () => outline(Trash2),
  // One check mark serves three names with different strokes: 3.5 here, 3 for `CorrectAnswer`, and
  // no width given for `Selected`, which leaves it to `outline`.
  Accept: () => outline(Check, { strokeWidth: 3.5 }),
  Email: () => outline(Mail),
  // A lock with a keyhole; the plain lock belongs to `Lock`.
  Password: () => outline(LockKeyhole),
  Mobile: () => outline(Smartphone),
  // `Image` is the Lucide picture in this module, not the component of React Native, because the
  // import takes that name.
  Gallery: () => outline(Image),
  Camera: () => outline(Camera),
  WelcomeIntro: () => WelcomeIntro,
  // A chain link. The entry called `Link` is an arrow pointing up and right, so the two are easy
  // to confuse when searching by name.
  InviteBtn: () => outline(Link2),
  Finger: () => outline(FingerprintPattern),
  FaceID: () => outline(ScanFace),
  Update: () => Update,
  WatchLight: () => WatchLight,
  Language: () => Language,
  WelcomeAuth: () => WelcomeAuth,
  WelcomeOtp: () => WelcomeOtp,
  Buy: () => outline(ShoppingBag),
  Link: () => outline(ArrowUpRight),
  // The three toast icons are all circles, with a check, a cross or an exclamation mark inside, so
  // they keep one outline when a toast changes its kind.
  Toast_Success: () => outline(CircleCheck),
  Toast_Fail: () => outline(CircleX),
  Toast_Warning: () => outline(CircleAlert),
  Bell: () => outline(Bell),
  // The chat notifications differ by what they add: text for an incoming message, two bubbles for
  // a thread, an at sign for a mention.
  NotifChatIncome: () => outline(MessageSquareText),
  NotifChatThread: () => outline(MessagesSquare),
  NotifChatMention: () => outline(AtSign),
  NotifReply: () => outline(CornerUpLeft),
  NotifInvite: () => outline(UserRoundPlus),
  NotifLike: () => outline(MessageSquareHeart),
  NotifBell: () => outline(BellRing),
  NotifQuote: () => outline(MessageSquareQuote),
  NotifTag: () => outline(Tag),
  NotifFollow: () => outline(UserRoundCheck),
  Stars: () => outline(Star, { closed: true }),
  AddTransaction: () => outline(CirclePlus),
  Youtube: () => Youtube,
  Heart: () => outline(Heart, { closed: true }),
  Sent: () => outline(SendHorizontal),
  Loyalty: () => outline(Gift),
  Lock: () => outline(Lock),
  // `Checkin` and `TimeQuarter` are the only entries that pass a `size`, 20 in both; the rest
  // leave it to `outline`.
  Checkin: () => outline(CalendarCheck, { size: 20 }),
  TimeQuarter: () => outline(Timer, { size: 20 }),
  Tab1: () => LogoMark,
  // The tabs are numbered, not named after their screens, so a tab's picture can change while its
  // name stays.
  Tab2: () => outline(ChartPie),
  Tab3: () => outline(Search),
  Tab4: () => outline(Newspaper),
  Tab5: () => outline(UsersRound),
  Sun: () => outline(Sun),
  Moon: () => outline(Moon),
  // A single turning arrow, while `Refresh` has a pair of them.
  Resend: () => outline(RotateCw),
  Close: () => outline(X),
  Calender: () => outline(CalendarDays),
  Copy: () => outline(Copy),
  Selected: () => outline(Check),
  // The two states come from different sources: this one is the app's own mark, the other is a
  // Lucide circle. Changing the size or stroke of one means checking it beside the other.
  Radio_On: () => RadioOn,
  Radio_Off: () => outline(Circle),
  ProfileMenu: () => outline(CircleUserRound),
  ServicesShare: () => outline(SquareArrowUpRight),
  // Three dots in a row; `Options` has them in a column.
  ShowMore: () => outline(Ellipsis),
  // A pen on a square, while `Edit` is the pencil alone.
  EditForm: () => outline(SquarePen),
  HubComment: () => outline(MessageSquare),
  Attachment: () => outline(Paperclip),
  Views: () => outline(Eye),
  EmptyAlert: () => EmptyAlert,
  CorrectAnswer: () => outline(Check, { strokeWidth: 3 }),
  WatchlistFirst: () => WatchlistFirst,
  WatchlistAdded: () => WatchlistAdded,
  PortfolioEmpty: () => PortfolioEmpty,
  Signout: () => Signout,
  EmptyList: () => EmptyList,
  DeleteAccount: () => DeleteAccount,
  User: () => outline(UserRound),
  ArrowAsc: () => Triangle,
  Refresh: () => outline(RefreshCw),
  // Four pictures of one menu, from plain lines to a dashboard; the number is the only thing that
  // tells the names apart.
  ItemMenu1: () => outline(Menu),
  ItemMenu2: () => outline(LayoutList),
  ItemMenu3: () => outline(LayoutGrid),
  ItemMenu4: () => outline(LayoutDashboard),
  Options: () => outline(EllipsisVertical),
  // Light and dark are separate drawings with separate names, so the caller has to choose the one
  // that fits the theme.
  TrendTopLight: () => TrendTopLight,
  TrendBottomLight: () => TrendBottomLight,
  TrendBottomDark: () => TrendBottomDark,
  TrendTopDark: () => TrendTopDark,
  Cup: () => Cup,
  // The medal drawing from the art folder. The Lucide crown is imported as `PlainCrown` because
  // this one already has the name `Crown`, and it is reached through `FirstCrown`.
  Crown: () => Crown,
  Unfollow: () => outline(UserRoundMinus),
  AddReaction: () => outline(SmilePlus),
  // The reactions are art components and get no options here, unlike `AddReaction`, which is an
  // outline.
  CryReact: () => CryReact,
  HateReact: () => HateReact,
  HeartReact: () => HeartReact,
  LaughReact: () => LaughReact,
  Guide: () => outline(CircleQuestionMark),
  FirstCrown: () => outline(PlainCrown),
  Summary: () => outline(Sparkles),
  Activity: () => outline(Activity),
  // Draws a badge with a check in it. The bare check mark, imported as `Check`, is under `Accept`,
  // `Selected` and `CorrectAnswer`.
  Check: () => outline(BadgeCheck),
});

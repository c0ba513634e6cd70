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
import { __iconData as Crown } from 'lucide-react-native/icons/crown';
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

import { Instagram, Linkedin, Telegram, Twitter, Youtube } from './brands';
import type { Icon } from './icon';
import { Logo, LogoMark } from './logo';
import { RadioOn, Triangle } from './marks';
import { outline } from './outline';

/** The files of the coloured drawings: each is read when the first of its drawings is drawn, not at start-up. */
const art = {
  shortcuts: (): typeof import('@/ui/icons/art/shortcuts') => require('./art/shortcuts'),
  topics: (): typeof import('@/ui/icons/art/topics') => require('./art/topics'),
  intro: (): typeof import('@/ui/icons/art/intro') => require('./art/intro'),
  account: (): typeof import('@/ui/icons/art/account') => require('./art/account'),
  empty: (): typeof import('@/ui/icons/art/empty') => require('./art/empty'),
  hub: (): typeof import('@/ui/icons/art/hub') => require('./art/hub'),
  medals: (): typeof import('@/ui/icons/art/medals') => require('./art/medals'),
  reactions: (): typeof import('@/ui/icons/art/reactions') => require('./art/reactions'),
  buttons: (): typeof import('@/ui/icons/art/buttons') => require('./art/buttons'),
};

const search = outline(Search);

/** Every drawing of the app by its name. */
export const Icons = {
  get ShortcutWatchlist(): Icon {
    return art.shortcuts().ShortcutWatchlist;
  },
  get ShortcutAlerts(): Icon {
    return art.shortcuts().ShortcutAlerts;
  },
  get ShortcutRoi(): Icon {
    return art.shortcuts().ShortcutRoi;
  },
  get ShortcutConverter(): Icon {
    return art.shortcuts().ShortcutConverter;
  },
  get ShortcutMarketOverview(): Icon {
    return art.shortcuts().ShortcutMarketOverview;
  },
  Add: outline(Plus),
  AlarmArea: outline(TriangleAlert),
  Safe: outline(ShieldCheck),
  get Intro1(): Icon {
    return art.intro().Intro1;
  },
  Reply: outline(Reply),
  Report: outline(OctagonAlert),
  Flag: outline(Flag),
  UserIgnore: outline(UserRoundX),
  Autor: outline(UserRoundPen),
  Search: search,
  Calculator: outline(Calculator),
  get CalLight(): Icon {
    return art.empty().CalLight;
  },
  Alarm: outline(BellPlus),
  Send: outline(Send),
  get SendButton(): Icon {
    return art.buttons().SendButton;
  },
  Logo,
  Back: outline(ArrowLeft),
  Convert: outline(ArrowUpDown),
  Down: outline(ChevronDown),
  Edit: outline(Pencil),
  LeftArrow: outline(ChevronLeft),
  RightArrow: outline(ChevronRight),
  UpArrow: outline(ArrowBigUp, { closed: true }),
  DownArrow: outline(ArrowBigDown, { closed: true }),
  Setting: outline(Settings),
  Info: outline(Info),
  Exit: outline(LogOut),
  Comment: outline(MessageCircle),
  Filter: outline(ListFilter),
  LogoIcon: LogoMark,
  Asc: outline(ArrowUp),
  Desc: outline(ArrowDown),
  Clock: outline(Clock),
  Like: outline(Heart, { closed: true }),
  get Share(): Icon {
    return art.buttons().Share;
  },
  Source: outline(ExternalLink),
  get Portfolios(): Icon {
    return art.intro().Portfolios;
  },
  get Ideas(): Icon {
    return art.intro().Ideas;
  },
  Telegram,
  Instagram,
  Twitter,
  Linkedin,
  PercentCircle: outline(BadgePercent),
  get Market_view(): Icon {
    return art.topics().Market_view;
  },
  get Basic(): Icon {
    return art.topics().Basic;
  },
  get Newbie(): Icon {
    return art.topics().Newbie;
  },
  Technical: outline(ChartCandlestick),
  get Large(): Icon {
    return art.topics().Large;
  },
  get Bigbang(): Icon {
    return art.topics().Bigbang;
  },
  get Testimonials(): Icon {
    return art.topics().Testimonials;
  },
  get EmptyCoins(): Icon {
    return art.empty().EmptyCoins;
  },
  Delete: outline(Trash2),
  Accept: outline(Check, { strokeWidth: 3.5 }),
  Email: outline(Mail),
  Password: outline(LockKeyhole),
  Mobile: outline(Smartphone),
  Gallery: outline(Image),
  Camera: outline(Camera),
  get WelcomeIntro(): Icon {
    return art.intro().WelcomeIntro;
  },
  InviteBtn: outline(Link2),
  Finger: outline(FingerprintPattern),
  FaceID: outline(ScanFace),
  get Update(): Icon {
    return art.account().Update;
  },
  get WatchLight(): Icon {
    return art.intro().WatchLight;
  },
  get Language(): Icon {
    return art.intro().Language;
  },
  get WelcomeAuth(): Icon {
    return art.account().WelcomeAuth;
  },
  get WelcomeOtp(): Icon {
    return art.account().WelcomeOtp;
  },
  Buy: outline(ShoppingBag),
  Link: outline(ArrowUpRight),
  Toast_Success: outline(CircleCheck),
  Toast_Fail: outline(CircleX),
  Toast_Warning: outline(CircleAlert),
  Bell: outline(Bell),
  NotifChatIncome: outline(MessageSquareText),
  NotifChatThread: outline(MessagesSquare),
  NotifChatMention: outline(AtSign),
  NotifReply: outline(CornerUpLeft),
  NotifInvite: outline(UserRoundPlus),
  NotifLike: outline(MessageSquareHeart),
  NotifBell: outline(BellRing),
  NotifQuote: outline(MessageSquareQuote),
  NotifTag: outline(Tag),
  NotifFollow: outline(UserRoundCheck),
  Stars: outline(Star, { closed: true }),
  AddTransaction: outline(CirclePlus),
  Youtube,
  Heart: outline(Heart, { closed: true }),
  Sent: outline(SendHorizontal),
  Loyalty: outline(Gift),
  Lock: outline(Lock),
  Checkin: outline(CalendarCheck, { size: 20 }),
  TimeQuarter: outline(Timer, { size: 20 }),
  Tab1: LogoMark,
  Tab2: outline(ChartPie),
  Tab3: search,
  Tab4: outline(Newspaper),
  Tab5: outline(UsersRound),
  Sun: outline(Sun),
  Moon: outline(Moon),
  Resend: outline(RotateCw),
  Close: outline(X),
  Calender: outline(CalendarDays),
  Copy: outline(Copy),
  Selected: outline(Check),
  Radio_On: RadioOn,
  Radio_Off: outline(Circle),
  ProfileMenu: outline(CircleUserRound),
  ServicesShare: outline(SquareArrowUpRight),
  ShowMore: outline(Ellipsis),
  EditForm: outline(SquarePen),
  HubComment: outline(MessageSquare),
  Attachment: outline(Paperclip),
  Views: outline(Eye),
  get EmptyAlert(): Icon {
    return art.empty().EmptyAlert;
  },
  CorrectAnswer: outline(Check, { strokeWidth: 3 }),
  get WatchlistFirst(): Icon {
    return art.empty().WatchlistFirst;
  },
  get WatchlistAdded(): Icon {
    return art.empty().WatchlistAdded;
  },
  get PortfolioEmpty(): Icon {
    return art.empty().PortfolioEmpty;
  },
  get Signout(): Icon {
    return art.account().Signout;
  },
  get EmptyList(): Icon {
    return art.empty().EmptyList;
  },
  get DeleteAccount(): Icon {
    return art.account().DeleteAccount;
  },
  User: outline(UserRound),
  ArrowAsc: Triangle,
  Refresh: outline(RefreshCw),
  ItemMenu1: outline(Menu),
  ItemMenu2: outline(LayoutList),
  ItemMenu3: outline(LayoutGrid),
  ItemMenu4: outline(LayoutDashboard),
  Options: outline(EllipsisVertical),
  get TrendTopLight(): Icon {
    return art.hub().TrendTopLight;
  },
  get TrendBottomLight(): Icon {
    return art.hub().TrendBottomLight;
  },
  get TrendBottomDark(): Icon {
    return art.hub().TrendBottomDark;
  },
  get TrendTopDark(): Icon {
    return art.hub().TrendTopDark;
  },
  get Cup(): Icon {
    return art.medals().Cup;
  },
  get Crown(): Icon {
    return art.medals().Crown;
  },
  Unfollow: outline(UserRoundMinus),
  AddReaction: outline(SmilePlus),
  get CryReact(): Icon {
    return art.reactions().CryReact;
  },
  get HateReact(): Icon {
    return art.reactions().HateReact;
  },
  get HeartReact(): Icon {
    return art.reactions().HeartReact;
  },
  get LaughReact(): Icon {
    return art.reactions().LaughReact;
  },
  Guide: outline(CircleQuestionMark),
  FirstCrown: outline(Crown),
  Summary: outline(Sparkles),
  Activity: outline(Activity),
  Check: outline(BadgeCheck),
};

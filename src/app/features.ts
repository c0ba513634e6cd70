// The features whose pages and tabs the app shows, a line each.
export * as alarms from '@/features/alarms/screens';
export * as calculator from '@/features/calculator/screens';
export * as categories from '@/features/categories/screens';
export * as charts from '@/features/charts/screens';
export * as coin from '@/features/coin/screens';
export * as coinPicker from '@/features/coinPicker/screens';
export * as firstRun from '@/features/firstRun/screens';
export * as home from '@/features/home/screens';
export * as hubPage from '@/features/hubPage/screens';
export * as lock from '@/features/lock/screens';
export * as marketLists from '@/features/marketLists/screens';
export * as marketOverview from '@/features/marketOverview/screens';
export * as notifications from '@/features/notifications/screens';
export * as profile from '@/features/profile/screens';
export * as selectList from '@/features/selectList/screens';
export * as settings from '@/features/settings/screens';
export * as signIn from '@/features/signIn/screens';

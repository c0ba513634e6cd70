/**
 * Parses a small text table into a fixed list of people with an id, a login and a name.
 */
export type Person = { id: number; login: string; name: string };

const TABLE = `
reza_k|رضا کاظمی
mina_trades|مینا
ali1372|علی رستمی
golnar|گلنار شریفی
the.quiet.holder|Quiet Holder
bahram_gold|بهرام طلافروش
nazanin_h|نازنین حیدری
omid|امید
kaveh_chartist|کاوه چارتیست
leila_fin|لیلا فلاح
soroush_dev|سروش برنامه‌نویس
parisa_m|پریسا مرادی
morning_coffee_and_candles|Morning Coffee & Candles
hadi_b|هادی بهرامی
shirin_z|شیرین زمانی
farhad77|فرهاد
elham_s|الهام سلطانی
navid_onchain|نوید آنچین
tara|تارا
mohammadreza_hosseinpour|محمدرضا حسین‌پور شهرکی
`;

/** Invented readers who own the sample lists, posts and messages. */
export const people: Person[] = TABLE.trim()
  .split('\n')
  .map((line, index) => {
    const [login = '', name = ''] = line.split('|');
    // Ids follow the row order, 501 for the first row and 520 for the twentieth, so new rows
    // belong at the end.
    return { id: 501 + index, login, name };
  });

const rows = (count: number) => Array.from({ length: count }, () => 0);

// as many rows as each kind of list shows while it loads
export const skeletonList = rows(10);
export const skeletonListSelectCoin = rows(30);
export const skeletonListSearch = rows(3);
export const skeletonDetailes = rows(6);
export const skeletonChanels = rows(10);

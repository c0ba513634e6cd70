import { useEffect, useEffectEvent } from 'react';

import { storage } from '@/core/storage/storage';
import { readCachedJson, writeUserJson } from '@/data/cache/snapshots';
import { readNumber, readRecord, readText } from '@/data/requests/readers';
import type { Picture } from '@/platform/imagePicker';
import { findLostPicture } from '@/platform/lostPicture';

// Phones with little memory end the app while the camera or the gallery is open. What was chosen there waits here for the
// page that had asked for it.

const KEY = 'awaited_picture';

/** To be called before the camera or the gallery opens, with what the picture is for. */
export const awaitPicture = (purpose: string) => writeUserJson(KEY, { purpose, since: Date.now() });

export const stopAwaitingPicture = () => storage.remove(KEY);

const readAwaited = () => {
  const { purpose, since, uri, mimeType } = readRecord(readCachedJson(KEY));
  const picture = { uri: readText(uri), mimeType: readText(mimeType) || undefined };
  return { purpose: readText(purpose), since: readNumber(since) ?? 0, picture };
};

/** Asks the phone for the picture that the last run did not live to see. Never fails. */
export const rescuePicture = async () => {
  const { purpose, since, picture } = readAwaited();
  if (!purpose || picture.uri) return;
  const found = await findLostPicture(since).catch(() => undefined);
  if (found) writeUserJson(KEY, { purpose, ...found });
};

/** Hands such a picture over, once, to the page that is open for its purpose. */
export const useRescuedPicture = (purpose: string, take: (picture: Picture) => void) => {
  const hand = useEffectEvent(() => {
    const { purpose: awaited, picture } = readAwaited();
    if (awaited !== purpose || !picture.uri) return;
    stopAwaitingPicture();
    take(picture);
  });
  useEffect(() => {
    let hasLeft = false;
    void rescuePicture().then(() => !hasLeft && hand());
    return () => {
      hasLeft = true;
    };
  }, [purpose]);
};

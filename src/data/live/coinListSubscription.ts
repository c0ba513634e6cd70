import { useEffect, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import type { PriceTick } from '@/data/coins/priceTick';
import { useIsAppActive } from '@/platform/useIsAppActive';

import { CoinEventEmitter } from './events';
import { followCoin } from './followCoin';
import { acquireRealtimeClient } from './realtime';
import { type CoinRow, getVisiblePage } from './visiblePage';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

type List = {
  /** The rows in list order, sponsored ones included. */
  coins: readonly CoinRow[];
  /** Only a list on a focused screen follows prices. */
  isFocused: boolean;
  itemHeight: number;
  pageSize?: number;
  headerHeight?: number;
  /** A new value asks for the visible page to be chosen anew. */
  refreshListDate?: unknown;
  /** The list's own scroll handler. */
  onScroll?: (event: ScrollEvent) => void;
};

/** Browsers, and lists that are scrolled by the app, tell no end of a scroll: its last event is this many ms old. */
const settleTime = 100;

/** What one list follows: the page of coins on screen, told to the rows once a frame and never while they move. */
export const createCoinListSubscription = (first: List) => {
  let list = first;
  const channels = new Map<number, () => void>();
  const pending = new Map<number, PriceTick>();
  let pageIndex: number | undefined;
  let delivery: number | undefined;
  let evaluation: number | undefined;
  let release: (() => void) | undefined;
  let isScrolling = false;
  let isDragging = false;
  let scrolledAt = -Infinity;
  let viewport = { contentOffsetY: 0, viewportHeight: 10 * first.itemHeight };

  // a drop may be told after the list has gone: only between start and stop anything is followed
  const isStill = () => release !== undefined && !isScrolling && !isDragging;

  const deliver = () => {
    delivery = undefined;
    if (!isStill()) return;
    if (performance.now() - scrolledAt < settleTime) {
      scheduleDelivery();
      return;
    }
    pending.forEach((tick, coinId) => CoinEventEmitter.emit(`coin_update_${coinId}`, tick));
    pending.clear();
  };

  const scheduleDelivery = () => {
    if (delivery === undefined && pending.size && isStill()) delivery = requestAnimationFrame(deliver);
  };

  const leave = (coinId: number) => {
    channels.get(coinId)?.();
    channels.delete(coinId);
    pending.delete(coinId);
  };

  const follow = (coinId: number) =>
    followCoin(coinId, (tick) => {
      const waiting = pending.get(coinId);
      pending.set(coinId, waiting ? { ...waiting, ...tick } : tick);
      scheduleDelivery();
    });

  const evaluate = (isForced = false) => {
    if (!isStill() || !list.coins.length) return;
    const page = getVisiblePage({ ...list, ...viewport, pageSize: list.pageSize ?? 50 });
    if (!isForced && page.pageIndex === pageIndex) return;
    pageIndex = page.pageIndex;
    const coinIds = new Set(page.coinIds);
    for (const coinId of channels.keys()) if (!coinIds.has(coinId)) leave(coinId);
    for (const coinId of coinIds) if (!channels.has(coinId)) channels.set(coinId, follow(coinId));
  };

  const keepViewport = ({ nativeEvent }: ScrollEvent) => {
    viewport = {
      contentOffsetY: nativeEvent.contentOffset.y,
      viewportHeight: nativeEvent.layoutMeasurement.height,
    };
  };

  const evaluateInNextFrame = () => {
    evaluation ??= requestAnimationFrame(() => {
      evaluation = undefined;
      evaluate(true);
    });
  };

  const start = () => {
    isScrolling = false;
    release = acquireRealtimeClient();
    evaluate(true);
    evaluateInNextFrame();
  };

  const stop = () => {
    for (const coinId of channels.keys()) leave(coinId);
    pageIndex = undefined;
    for (const frame of [delivery, evaluation]) if (frame !== undefined) cancelAnimationFrame(frame);
    delivery = evaluation = undefined;
    release?.();
    release = undefined;
  };

  return {
    /** Takes what the list shows now. */
    update: (latest: List) => {
      const isNewList = latest.coins !== list.coins || latest.refreshListDate !== list.refreshListDate;
      // the new rows are followed as soon as they stand still
      if (latest.coins !== list.coins) pageIndex = undefined;
      list = latest;
      if (list.isFocused && !release) start();
      else if (!list.isFocused && release) stop();
      else if (isNewList) evaluateInNextFrame();
    },
    stop,
    handlers: {
      handleScroll: (event: ScrollEvent) => {
        keepViewport(event);
        scrolledAt = performance.now();
        if (!isDragging) evaluate();
        list.onScroll?.(event);
      },
      handleScrollBegin: () => {
        isScrolling = true;
      },
      handleScrollEnd: (event: ScrollEvent) => {
        keepViewport(event);
        if (isDragging) return;
        isScrolling = false;
        scrolledAt = -Infinity;
        evaluate();
        scheduleDelivery();
      },
      handleDragBegin: () => {
        isScrolling = true;
        isDragging = true;
      },
      handleDragEnd: () => {
        isDragging = false;
        isScrolling = false;
        evaluate(true);
        scheduleDelivery();
      },
    },
  };
};

/** Keeps the rows of a coin list live; the list connects the returned handlers to its scroll view. */
export const useCoinListWebSocket = (list: List) => {
  const [subscription] = useState(() => createCoinListSubscription(list));
  const isAppActive = useIsAppActive();
  useEffect(() => subscription.update({ ...list, isFocused: isAppActive && list.isFocused }));
  useEffect(() => subscription.stop, [subscription]);
  return subscription.handlers;
};

import { device } from '@/platform/device';
import type { DeviceFacts } from '@/platform/device.types';

type Facts = Omit<DeviceFacts, 'totalMemory'> & { syncUserAgent: (userAgent: string) => Promise<void> };

/** Runs the work once for all callers; after a failure the next caller starts it anew. */
const once = <T>(work: () => Promise<T>) => {
  let held: Promise<T> | undefined;
  return () => {
    held ??= work().catch((error: unknown) => {
      held = undefined;
      throw error;
    });
    return held;
  };
};

export const createDeviceMetadataReader = (facts: Facts) => {
  const getUserAgent = once(async () => {
    const app = `QevloraApp/${facts.appVersion()}`;
    const system = `${facts.systemName()} ${facts.systemVersion()}`;
    return `${app} (${system};${await facts.uniqueId()})`;
  });

  const getRequestDeviceMetadata = once(async () => {
    const [userAgent, deviceName] = await Promise.all([getUserAgent(), facts.name()]);
    facts.syncUserAgent(userAgent).catch(() => {});
    return { userAgent, deviceName: deviceName || 'Unknown' };
  });

  return { getUserAgent, getRequestDeviceMetadata };
};

export const { getUserAgent, getRequestDeviceMetadata } = createDeviceMetadataReader({
  ...device,
  syncUserAgent: async () => {},
});

import { assetBrief, percent, tidy } from './coinRows.ts';
import { type Alarm, sampleAlarms } from './data/alarms.ts';
import { findAsset } from './data/assets.ts';
import { changeOver, now, priceAt, tomanAt } from './data/prices.ts';
import {
  type Api,
  badRequest,
  type Body,
  type Ctx,
  currentUser,
  notFound,
  pageOf,
  param,
  readBody,
  reply,
  textOf,
} from './http.ts';
import { sample } from './samples.ts';
import { SAMPLE_USER, whenUserLeaves } from './users.ts';

const MOST = 50;
const METRICS = ['price', 'price_irt', 'price_change_percent_1h', 'price_change_percent_24h'];

const alarms = sample(() => ({ next: 700, all: sampleAlarms(SAMPLE_USER) }));

const forget = (isGone: (alarm: Alarm) => boolean) => {
  alarms.value.all = alarms.value.all.filter((alarm) => !isGone(alarm));
};

whenUserLeaves((userId) => forget((alarm) => alarm.userId === userId));

const ownOf = (c: Ctx) => alarms.value.all.filter((alarm) => alarm.userId === currentUser(c).id);

const alarmOf = (c: Ctx): Alarm => {
  const alarm = ownOf(c).find(({ id }) => String(id) === param(c, 'id'));
  if (!alarm) throw notFound();
  return alarm;
};

/** A percentage says by its sign which way it goes, a price by where it lies from the one when the alarm was set. */
const isRise = ({ metric, target, base }: Alarm) =>
  metric.startsWith('price_change') ? Number(target) > 0 : Number(target) >= base;

const recordOf = (c: Ctx, alarm: Alarm) => {
  const asset = findAsset(alarm.assetId)!;
  const time = now();
  return {
    id: alarm.id,
    coin: {
      ...assetBrief(c, asset),
      usd: tidy(priceAt(asset, time)),
      toman: tidy(tomanAt(asset, time)),
      price_change_percent_1h: percent(changeOver(asset, '1h', time)),
      price_change_percent_24h: percent(changeOver(asset, '24h', time)),
    },
    metric: alarm.metric,
    base_value: alarm.base,
    target_value: alarm.target,
    status: alarm.enabled ? 'enabled' : 'disabled',
    repetition: alarm.repetition,
    triggerMode: isRise(alarm) ? 'asc' : 'desc',
    created_at: alarm.createdAt,
  };
};

/** The fields that a body names; what it leaves out stays. */
const fieldsOf = (body: Body): Partial<Alarm> => {
  const asset = body.asset === undefined ? undefined : findAsset(textOf(body.asset));
  if (body.asset !== undefined && !asset) throw notFound();
  const metric = textOf(body.metric);
  const target = textOf(body.targetValue);
  if (metric && !METRICS.includes(metric)) throw badRequest('نوع هشدار شناخته نشد', 'Unknown kind of alarm');
  if (body.targetValue !== undefined && (!target || !Number.isFinite(Number(target)))) {
    throw badRequest('مقدار هدف را وارد کنید', 'Enter a target value');
  }
  return {
    ...(asset && { assetId: asset.id }),
    ...(metric && { metric }),
    ...(target && { target }),
    ...(body.baseValue !== undefined && { base: Number(body.baseValue) || 0 }),
    ...(body.repetition !== undefined && { repetition: Number(body.repetition) || 0 }),
    ...(body.status !== undefined && { enabled: body.status === 'enabled' }),
  };
};

const createAlarm = async (c: Ctx): Promise<Response> => {
  if (ownOf(c).length >= MOST) throw badRequest('حداکثر ۵۰ هشدار می‌توانید بسازید', 'You can have 50 alarms at most');
  const fields = fieldsOf(await readBody(c));
  if (!fields.assetId || !fields.metric || !fields.target) {
    throw badRequest('اطلاعات هشدار کامل نیست', 'The alarm is incomplete');
  }
  const alarm: Alarm = {
    id: alarms.value.next++,
    userId: currentUser(c).id,
    assetId: fields.assetId,
    metric: fields.metric,
    target: fields.target,
    base: 0,
    enabled: true,
    repetition: 0,
    createdAt: new Date().toISOString(),
    ...fields,
  };
  alarms.value.all.push(alarm);
  return reply(c, recordOf(c, alarm));
};

export const alarmRoutes = (api: Api): void => {
  api.forUsers('get', '/alert/advanced', (c) =>
    reply(
      c,
      pageOf(c, ownOf(c), 20).map((alarm) => recordOf(c, alarm)),
    ),
  );
  api.forUsers('post', '/alert/advanced', createAlarm);
  api.forUsers('get', '/alert/advanced/:id', (c) => reply(c, recordOf(c, alarmOf(c))));
  api.forUsers('patch', '/alert/advanced/:id', async (c) =>
    reply(c, recordOf(c, Object.assign(alarmOf(c), fieldsOf(await readBody(c))))),
  );
  api.forUsers('delete', '/alert/advanced/:id', (c) => {
    const alarm = alarmOf(c);
    forget((other) => other === alarm);
    return reply(c, recordOf(c, alarm));
  });
};

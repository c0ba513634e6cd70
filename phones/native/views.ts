import { answerAnything } from './answers';
import { addFault } from './engine';

type Props = Record<string, unknown>;
type View = { tag: number; name: string; props: Props; handle: unknown; children: View[] };

export const size = { width: 390, height: 844 };

let roots: View[] = [];
let tellEvent: (handle: unknown, event: string, body: object) => void = () => {};

const findBadNumber = (value: unknown, place: string) => {
  if (typeof value === 'number' && !Number.isFinite(value)) addFault(`${value} given to ${place}`);
  if (!value || typeof value !== 'object' || 'handle' in value) return;
  Object.entries(value).forEach(([key, part]) => findBadNumber(part, `${place}.${key}`));
};

const add = (parent: View, child: View) => {
  if (child.name === 'RCTRawText' && !parent.name.includes('Text'))
    addFault(`A text outside a text, in ${parent.name}: ${String(child.props.text)}`);
  parent.children.push(child);
  return parent;
};
const copy = (view: View, props: Props = {}, children = view.children) => {
  findBadNumber(props, view.name);
  return children.reduce(add, { ...view, props: { ...view.props, ...props }, children: [] });
};

const knowSize = new Set<number>();
/** Without a layout the sizes are guessed: lists and what lies near the root fill the screen. */
const tellSizes = (view: View, depth = 0) => {
  if (view.props.onLayout && !knowSize.has(view.tag)) {
    knowSize.add(view.tag);
    const height = depth < 40 || /Scroll|Pager|List/.test(view.name) ? size.height : 72;
    tellEvent(view.handle, 'topLayout', { layout: { x: 0, y: 0, width: size.width, height } });
  }
  view.children.forEach((child) => tellSizes(child, depth + 1));
};

const readTexts = (view: View): string[] =>
  view.name === 'RCTRawText' ? [String(view.props.text)] : view.children.flatMap(readTexts);
/** Every text of the pages that are open. */
export const getTexts = () => roots.flatMap(readTexts);

const findPagers = (view: View): View[] => [
  ...(view.name === 'RNCViewPager' ? [view] : []),
  ...view.children.flatMap(findPagers),
];
/** A swipe to each page that lies beside another one. */
export const getSwipes = () =>
  roots
    .flatMap(findPagers)
    .flatMap(({ handle, children }) =>
      children.map((_, position) => () => tellEvent(handle, 'topPageSelected', { position })),
    );

const box = [0, 0, size.width, 100] as const;
const measuring = {
  measure: (_view: View, tell: (...place: number[]) => void) => tell(...box, 0, 0),
  measureInWindow: (_view: View, tell: (...place: number[]) => void) => tell(...box),
  measureLayout: (_view: View, _relative: View, _onFail: () => void, tell: (...place: number[]) => void) =>
    tell(...box),
  getBoundingClientRect: () => box,
  setNativeProps: (view: View, props: Props) => findBadNumber(props, view.name),
};

/** What React Native asks about a view that is drawn. */
export const NativeDOMCxx = answerAnything({ ...measuring, getChildNodes: () => [], isConnected: () => true });

Object.assign(globalThis, {
  nativeFabricUIManager: answerAnything({
    ...measuring,
    createNode: (tag: number, name: string, _root: number, props: Props, handle: unknown) =>
      copy({ tag, name, props: {}, handle, children: [] }, props),
    cloneNode: (view: View) => copy(view),
    cloneNodeWithNewProps: (view: View, props: Props) => copy(view, props),
    cloneNodeWithNewChildren: (view: View) => copy(view, {}, []),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => copy(view, props, []),
    appendChild: add,
    createChildSet: () => [],
    appendChildToSet: (views: View[], view: View) => void views.push(view),
    completeRoot: (_root: number, views: View[]) => {
      roots = views;
      setTimeout(() => roots.forEach((view) => tellSizes(view)), 0);
    },
    registerEventHandler: (tell: typeof tellEvent) => {
      tellEvent = tell;
    },
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  }),
});

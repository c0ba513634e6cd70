import { Icons } from '@/ui/icons/Icons';

const reactions = new Map([
  ['heart', Icons.HeartReact],
  ['joy', Icons.LaughReact],
  ['sob', Icons.CryReact],
  ['-1', Icons.HateReact],
]);

/** The face of a reaction as the chat servers name it; nothing for one without a drawing. */
export const getReactionImageItem = ({ size, status }: { size: number; status: string }) => {
  const Reaction = reactions.get(status);
  return Reaction && <Reaction width={size} height={size} />;
};

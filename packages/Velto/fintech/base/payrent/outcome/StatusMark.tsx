/*
 * Picks the icon and theme colour for a step's status number. A number outside `stepStatus` draws
 * nothing.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import LoaderCircle from 'lucide-react-native/icons/loader-circle';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';

/** How a step stands, under the back end's numbers. */
export const stepStatus = { PENDING: 1, DONE: 2, FAILED: 3 } as const;

interface StatusMarkProps {
  statusId: number;
  size?: number;
}

export const StatusMark = ({ statusId, size = 20 }: StatusMarkProps) => {
  const { success, danger, page, text } = useRoles();
  // The stroke takes the page's colour, so the tick looks cut out of the filled disc.
  if (statusId === stepStatus.DONE) return <CircleCheck color={page} fill={success} size={size} />;
  if (statusId === stepStatus.FAILED) return <CircleAlert color={danger} size={size} />;
  // Stands still by itself; turning it is up to a wrapper.
  return statusId === stepStatus.PENDING ? <LoaderCircle color={text} size={size} /> : null;
};

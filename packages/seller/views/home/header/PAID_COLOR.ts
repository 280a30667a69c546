import { COLORS } from '@tavreno/common/ui/theme/COLORS';

/** Behind the head of an owner’s home who has paid. */
export const PAID_COLOR = COLORS.purple15;

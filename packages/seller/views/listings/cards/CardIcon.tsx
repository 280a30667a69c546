import type { LucideIcon } from 'lucide-react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { OfferedAction } from '../actions/useListingActions';

interface CardIconProps {
  /** Nothing is drawn for one that isn’t offered. */
  action: OfferedAction | undefined;
  Icon: LucideIcon;
  size?: number;
}

/** An action that needs no words. */
export const CardIcon = ({ action, Icon, size = 18 }: CardIconProps) =>
  action && (
    <PressArea
      accessibilityLabel={action.title}
      hitSlop={10}
      onPress={action.run}
      testID={`card-${action.name}`}
    >
      <Icon color={ROLES.light.accent} size={size} />
    </PressArea>
  );

import { useRoles } from '@tavreno/common/ui/theme/DarkLook';

/** How one of a choice shows that it is the one. */
export const useOptionLook = (isChosen: boolean) => {
  const { accent, card, line, tint } = useRoles();
  return {
    accessibilityRole: 'radio' as const,
    accessibilityState: { checked: isChosen },
    activeOpacity: 0.6,
    colors: isChosen
      ? { backgroundColor: tint, borderColor: accent }
      : { backgroundColor: card, borderColor: line },
    tintColor: isChosen ? accent : undefined,
  };
};

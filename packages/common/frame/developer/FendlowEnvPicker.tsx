/*
 * Draws one chip per rent-pay environment in the store. A press changes nothing by itself: it
 * hands the caller a new list and the chosen name, and the caller has to store them.
 */
import { useSelector } from 'react-redux';
import type { DevMenuRoot, DevMenuState } from './devMenu';
import { Chip, ChipRow } from '../../ui/choices/Chip';

type Environments = DevMenuState['fendlowEnv'];

interface FendlowEnvPickerProps {
  onButtonPressed: (environments: Environments, chosen: string) => void;
}

/**
 * Marks by name and copies each entry, leaving the old list untouched. With uat chosen, prod
 * becomes false and uat true; an unknown name leaves none selected.
 */
export const withChosen = (environments: Environments, chosen: string): Environments =>
  environments.map((one) => ({ ...one, isSelected: one.env === chosen }));

/** The rent-pay environments, one of them chosen. */
export const FendlowEnvPicker = ({ onButtonPressed }: FendlowEnvPickerProps) => {
  const environments = useSelector(({ devMenu }: DevMenuRoot) => devMenu.fendlowEnv);
  return (
    <ChipRow inset={0}>
      {environments.map(({ id, env, isSelected }) => (
        <Chip
          key={id}
          isSelected={isSelected}
          label={env}
          onPress={() => onButtonPressed(withChosen(environments, env), env)}
          testID={`fendlowEnv_${env}`}
        />
      ))}
    </ChipRow>
  );
};

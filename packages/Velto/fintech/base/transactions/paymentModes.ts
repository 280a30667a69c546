/*
 * Turns the back end's number of a payment mode into a colour, an icon and a name. Colours and
 * icons are fixed tables, while names are built from the modes that the caller passes in, so a new
 * mode has a name before it has a look.
 */
import CreditCard from 'lucide-react-native/icons/credit-card';
import Landmark from 'lucide-react-native/icons/landmark';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Wallet from 'lucide-react-native/icons/wallet';
import type { ComponentType } from 'react';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

interface PaymentModeColors {
  readonly textColor?: string;
}

/** By the back end's number of the mode. */
export const paymentModeColors: Readonly<Record<number, PaymentModeColors | undefined>> = {
  1: { textColor: COLORS.seafoamBlue },
  2: { textColor: COLORS.purple10 },
  3: { textColor: COLORS.yellow6 },
  8: { textColor: COLORS.darkPink2 },
};

/**
 * Modes missing here, such as 1 and 2, get the credit card.
 */
const ICONS: Readonly<Record<number, ComponentType<{ color?: string; size?: number }> | undefined>> = {
  3: Landmark,
  4: Smartphone,
  8: Wallet,
};

/**
 * Returns the component itself, leaving size and colour to the caller.
 */
export const getPaymentModeIcon = (paymentModeId: number) => ICONS[paymentModeId] ?? CreditCard;

/** The names of the modes, by their numbers. */
export const getPaymentModeMapping = (modes: readonly unknown[]): Readonly<Record<string, string>> =>
  Object.fromEntries(
    modes.map(fieldsOf).map(({ paymentModeId, paymentMode }) => [String(paymentModeId), textOf(paymentMode)]),
  );

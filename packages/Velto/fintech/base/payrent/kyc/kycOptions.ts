import Car from 'lucide-react-native/icons/car';
import Clock from 'lucide-react-native/icons/clock';
import CreditCard from 'lucide-react-native/icons/credit-card';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Vote from 'lucide-react-native/icons/vote';
import Zap from 'lucide-react-native/icons/zap';
import type { ComponentType } from 'react';

type Icon = ComponentType<{ color?: string; size?: number }>;

export interface KycOption {
  readonly id: number;
  readonly label: string;
  readonly icon: Icon;
  /** The kind of document, as the back end and analytics know it. */
  readonly type: 'pan' | 'voter_id' | 'driving_licence';
  readonly numberLabel: string;
  /** What its number looks like. */
  readonly pattern: string;
  /** A licence is found by its holder's birthday, too. */
  readonly needsBirthday?: boolean;
}

export const kycOptions: readonly KycOption[] = [
  {
    id: 1,
    label: 'PAN card',
    icon: CreditCard,
    type: 'pan',
    numberLabel: 'PAN',
    pattern: '^[A-Za-z]{5}[0-9]{4}[A-Za-z]$',
  },
  {
    id: 2,
    label: 'Voter ID',
    icon: Vote,
    type: 'voter_id',
    numberLabel: 'Voter ID number',
    pattern: '^[A-Za-z]{3}[0-9]{7}$',
  },
  {
    id: 3,
    label: 'Driving licence',
    icon: Car,
    type: 'driving_licence',
    numberLabel: 'Licence number',
    pattern: '^[A-Za-z]{2}[ -]?[0-9]{2}[ -]?[0-9]{11}$',
    needsBirthday: true,
  },
];

/** Why the payer should go to the trouble. */
export const kycPitch: readonly { title: string; icon: Icon }[] = [
  { title: 'Keeps your card safe from misuse', icon: ShieldCheck },
  { title: 'Your payments go through at once', icon: Zap },
  { title: 'Takes a minute, and only once', icon: Clock },
];

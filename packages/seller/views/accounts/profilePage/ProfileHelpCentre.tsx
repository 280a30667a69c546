/*
 * Shows the shared help card with the profile tab as its source.
 */
import { HelpCentreCard } from '../../shared/homeCards/HelpCentreCard';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

export const ProfileHelpCentre = () => <HelpCentreCard source={SELLER_CONSTANTS.TEXT_PROFILE_TAB} />;

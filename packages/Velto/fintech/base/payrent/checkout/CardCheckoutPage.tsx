import type { ComponentType } from 'react';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { usePOCLandingContext } from '../payment/usePOCLandingContext';
import { validateCardDetails } from './cardDetails';
import { CardPage, type CardPageProps } from './CardPage';
import { CheckoutSelectors } from './CheckoutSelectors';
import type { CardIssuer } from './checkoutTypes';
import { EmiOffer } from './EmiOffer';
import { NewCardForm, type NumberFieldProps } from './NewCardForm';

interface CardCheckoutPageProps extends CardPageProps {
  NumberField: ComponentType<NumberFieldProps>;
  /** The number stands in the gateway's own field. */
  cardInGatewayElement?: boolean;
}

const getIssuer = (state: SuiteState): CardIssuer | null => CheckoutSelectors.iinData(state).data;

/** The back end knows by it that the gateway tells no issuer. */
const UNKNOWN_ISSUER = 'dummy_issuer_code';

/** Where a payer pays with a new card. Both gateways have it, each with its own field for the number. */
export const CardCheckoutPage = ({
  route,
  NumberField,
  cardInGatewayElement = false,
}: CardCheckoutPageProps) => {
  const { isPaying } = usePOCLandingContext();
  const cardDetails = useSuiteSelector(CheckoutSelectors.cardDetails);
  const issuer = useSuiteSelector(getIssuer);
  const { cpFlow = false } = route.params ?? {};
  return (
    <CardPage
      cardInGatewayElement={cardInGatewayElement}
      getCard={getIssuer}
      isValid={validateCardDetails(cardDetails, { isNumberElsewhere: cardInGatewayElement })}
      route={route}
    >
      <NewCardForm editable={!isPaying} NumberField={NumberField} />
      {issuer?.emi?.available && !cpFlow && (
        <EmiOffer
          bankCode={issuer.issuer_code || (cardInGatewayElement ? UNKNOWN_ISSUER : undefined)}
          route={route}
        />
      )}
    </CardPage>
  );
};

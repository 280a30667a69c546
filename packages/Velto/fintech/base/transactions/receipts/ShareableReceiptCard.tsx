/*
 * Draws the receipt of one payment as a single SVG whose positions are all given in the units of
 * its view box. The record supplies the texts: rowsOf picks the pairs of label and value, while
 * shared helpers word the title, the time and the amount. The caller's ref goes on to the Svg
 * element, which lets whoever renders the card reach the finished drawing.
 */
import type { Ref } from 'react';
import Svg, { Circle, Defs, Line, LinearGradient, Path, Rect, Stop, Text } from 'react-native-svg';
import { getPaymentTimeString } from '@tavreno/common/shared/dates/formatTime';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { getMaskedAccountNumber } from '../../payrent/payment/payeeAccount';
import { MTPStrings } from '../MTPStrings';
import type { TransactionRecord } from '../transactionRecord';
import { getCardTitle, getDisplayAmount, getPaymentTypeInfo } from '../transactionTexts';

/**
 * Spread into the Svg and its background, and repeated in the view box, so one unit is one point.
 * The paper's path, the right notch at 328 and the slot of 312 are plain numbers made for a width
 * of 360; a new width must change them too.
 */
export const RECEIPT_CARD = { width: 360, height: 491 } as const;

// A browser doesn't take the page's fonts into a picture.
const PLAIN = `${FONTS.appFont}, sans-serif`;
const MEDIUM = `${FONTS.appFontMedium}, sans-serif`;

const MIDDLE = RECEIPT_CARD.width / 2;
const LEFT = 47;
const RIGHT = RECEIPT_CARD.width - LEFT;
/**
 * Height of the dashed line and of the two notches. Each notch is a circle in the background's
 * colour, centred on an edge of the paper. The left one ends at 32 + 15 = 47 and the line starts
 * at 55.
 */
const TEAR = 352;
const LONGEST = 26;

/**
 * Svg text does not wrap, so a long value would run into its label. The limit includes the
 * ellipsis: 26 characters stay whole, while 27 become the first 25 and "…".
 */
const cut = (text: string): string => (text.length > LONGEST ? `${text.slice(0, LONGEST - 1)}…` : text);

/**
 * A UPI id wins over the account number, so only one of them is shown. Without a UTR the order's
 * id stands in its row.
 */
const rowsOf = ({ order }: TransactionRecord): (readonly [title: string, value: string])[] => {
  const { payee, landlordName, tenantName, utr, orderId } = order;
  const account = payee.upi
    ? ([MTPStrings.UPI_ID, payee.upi] as const)
    : ([MTPStrings.ACC_NO, getMaskedAccountNumber(payee.accountNumber)] as const);
  const rows = [
    [MTPStrings.PAID_TO, landlordName],
    account,
    [MTPStrings.FROM, tenantName],
    [MTPStrings.UTR, utr || orderId],
  ] as const;
  // Empty values go before anything is drawn, so the index in the card counts only the rows that
  // remain and no gap is left.
  return rows.filter(([, value]) => value !== '');
};

interface ShareableReceiptCardProps {
  ref: Ref<Svg>;
  data: TransactionRecord;
}

/** The proof of a payment, as a picture that can be sent. It is drawn, so that it looks the same on every phone. */
export const ShareableReceiptCard = ({ ref, data }: ShareableReceiptCardProps) => {
  const { orderType, rentTypeId, amount, paymentDate, createdAt, walletName, card } = data.order;
  // The card's number wins over the wallet's name. If this ends up empty, the line below the tear
  // is left out.
  const paidUsing = isEmpty(card) ? walletName : getPaymentTypeInfo(card).cardNumber;
  // Spread first in each centred text, so that a fontFamily given after it replaces the plain
  // font.
  const middle = { x: MIDDLE, textAnchor: 'middle', fontFamily: PLAIN } as const;
  return (
    <Svg ref={ref} {...RECEIPT_CARD} viewBox={`0 0 ${RECEIPT_CARD.width} ${RECEIPT_CARD.height}`}>
      <Defs>
        <LinearGradient id="paper" x1="0" x2="0" y1="0" y2="1">
          <Stop offset="0" stopColor={VELTO_COLORS.grey37} />
          <Stop offset="1" stopColor={VELTO_COLORS.black2} />
        </LinearGradient>
      </Defs>
      <Rect {...RECEIPT_CARD} fill={VELTO_COLORS.black_18} />
      <Rect
        fill="none"
        height={8}
        rx={4}
        stroke={COLORS.white}
        strokeOpacity={0.25}
        strokeWidth={2}
        width={312}
        x={24}
        y={36}
      />
      <Path d="M32 40h296v411a16 16 0 0 1-16 16H48a16 16 0 0 1-16-16z" fill="url(#paper)" />
      <Circle cx={MIDDLE} cy={86} fill={COLORS.green_36} r={18} />
      <Path d="M172 86l6 6 11-12" fill="none" stroke={COLORS.white} strokeLinecap="round" strokeWidth={3} />
      <Text {...middle} fill={COLORS.white} fontSize={12} y={126}>
        {getCardTitle(orderType, rentTypeId)}
      </Text>
      <Text {...middle} fill={COLORS.green_36} fontFamily={MEDIUM} fontSize={14} y={146}>
        {MTPStrings.TRANSACTION_SUCCESSFUL}
      </Text>
      <Text {...middle} fill={COLORS.warmGrey} fontSize={12} y={164}>
        {getPaymentTimeString(paymentDate ?? createdAt)}
      </Text>
      <Text {...middle} fill={COLORS.white} fontFamily={MEDIUM} fontSize={26} y={204}>
        {getDisplayAmount(amount, orderType)}
      </Text>
      {rowsOf(data).flatMap(([title, value], index) => {
        // Four rows stand at 246, 270, 294 and 318, above the tear at 352. A sixth would land at
        // 366, beyond it.
        const y = 246 + index * 24;
        const row = { y, fontSize: 12 };
        return [
          <Text key={title} {...row} fill={COLORS.warmGrey} fontFamily={PLAIN} x={LEFT}>
            {title}
          </Text>,
          <Text
            key={`${title} value`}
            {...row}
            fill={COLORS.white}
            fontFamily={MEDIUM}
            textAnchor="end"
            x={RIGHT}
          >
            {cut(value)}
          </Text>,
        ];
      })}
      <Line
        stroke={COLORS.warmGrey}
        strokeDasharray="6 4"
        strokeOpacity={0.5}
        x1={LEFT + 8}
        x2={RIGHT - 8}
        y1={TEAR}
        y2={TEAR}
      />
      <Circle cx={32} cy={TEAR} fill={VELTO_COLORS.black_18} r={15} />
      <Circle cx={328} cy={TEAR} fill={VELTO_COLORS.black_18} r={15} />
      {paidUsing !== '' && (
        <Text {...middle} fill={COLORS.warmGrey} fontSize={12} y={392}>
          {`${MTPStrings.PAID_USING} ${paidUsing}`}
        </Text>
      )}
      <Text {...middle} fill={COLORS.white} fontFamily={MEDIUM} fontSize={20} y={434}>
        Tavreno
      </Text>
    </Svg>
  );
};

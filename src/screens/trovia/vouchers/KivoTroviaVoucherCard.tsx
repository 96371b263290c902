import { Pressable, StyleSheet, View } from 'react-native';
import { Image, Points, Text } from '@/components';
import { Colors, CustomSpacing, FONT_SIZE, PAGE_MARGIN } from '@/theme';
import type { PartnerProgram, PartnerVoucher } from '@/types/trovia';
import { formatPriceCurrency } from '@/utils/price';
import type { Member } from '../common/useMember';
import { VoucherPoints } from './VoucherPoints';
import { isSpent, missesTier, ribbonOf, shortfall, validityOf } from './voucherRules';

interface KivoTroviaVoucherCardProps {
  data: PartnerVoucher;
  member: Member;
  /** One of the user's own vouchers, not an offer. */
  redeemed?: boolean;
  onPress: () => void;
}

const Note = ({ children }: { children: string }) => (
  <View style={styles.note}>
    <Text type="textBaseBold" style={styles.noteText}>
      {children}
    </Text>
  </View>
);

function Obstacle({ data, member }: { data: PartnerProgram; member: Member }) {
  if (missesTier(data, member)) return <Note>Level up your KIVO Star!</Note>;
  const missing = shortfall(data, member);
  if (missing === 0) return null;
  return (
    <View style={styles.note}>
      <Points coinSize={12} style={styles.noteText}>{`Earn ${missing}`}</Points>
      <Text type="textBaseBold" style={styles.noteText}>
        {' to redeem'}
      </Text>
    </View>
  );
}

export function KivoTroviaVoucherCard({ data, member, redeemed, onPress }: KivoTroviaVoucherCardProps) {
  const ribbon = ribbonOf(data);
  const minimum = data.rules?.amount ?? 0;

  return (
    <Pressable
      role="button"
      style={[styles.card, redeemed ? isSpent(data) && styles.spent : data.is_redeem && styles.taken]}
      onPress={onPress}
    >
      <Image source={{ uri: data.logo }} style={styles.logo} />
      <View style={[styles.facts, !redeemed && styles.underRibbon]}>
        <Text type="brandLabel" numberOfLines={1}>
          {data.partner?.name?.toUpperCase()}
        </Text>
        <Text type="textBaseBold" numberOfLines={1}>
          {data.title}
        </Text>
        {minimum > 0 && (
          <Text type="timeLabel" numberOfLines={1}>{`Min. purchase ${formatPriceCurrency(minimum)}`}</Text>
        )}
        <View style={styles.lastRow}>
          {redeemed ? (
            <Note>{validityOf(data)}</Note>
          ) : (
            <>
              <VoucherPoints kivo_points={data.kivo_points} />
              <Obstacle data={data} member={member} />
            </>
          )}
        </View>
      </View>
      {!redeemed && (
        <View style={[styles.ribbon, { backgroundColor: ribbon.color }]}>
          <Text type="textBaseBold" style={styles.ribbonText}>
            {ribbon.label}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(12),
    marginHorizontal: PAGE_MARGIN,
    marginBottom: CustomSpacing(12),
    padding: CustomSpacing(12),
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.WHITE,
  },
  spent: { opacity: 0.5 },
  taken: { backgroundColor: Colors.BROWNS_DISABLED },
  logo: { width: CustomSpacing(80), height: CustomSpacing(80), borderRadius: 8 },
  facts: { flex: 1, gap: CustomSpacing(4) },
  underRibbon: { paddingTop: CustomSpacing(8) },
  lastRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: CustomSpacing(6) },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: CustomSpacing(3),
    paddingHorizontal: CustomSpacing(8),
    borderRadius: CustomSpacing(10),
    backgroundColor: Colors.FLAMINGO_100,
  },
  noteText: { fontSize: FONT_SIZE.fontSize11, color: Colors.FLAMINGO_700 },
  ribbon: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingVertical: CustomSpacing(3),
    paddingHorizontal: CustomSpacing(10),
    borderBottomLeftRadius: 8,
  },
  ribbonText: { fontSize: FONT_SIZE.xs, color: Colors.WHITE },
});

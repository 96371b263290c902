import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { svgIcons } from '@/assets';
import { DashedLine, GlobalTextInput, IconButton, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { Colors } from '@/theme';
import type { BankAccount } from '@/types/order';
import { DetailRow } from '../parts/DetailRow';

const FIELDS = [
  { name: 'bank_name', caption: 'Nama bank pengirim', label: 'Nama Bank Pengirim', example: 'Bank BCA' },
  {
    name: 'account_number',
    caption: 'Nomor rekening',
    label: 'Nomor Rekening',
    example: 'Contoh: 1234567890',
  },
  {
    name: 'account_name',
    caption: 'Nama pemilik rekening',
    label: 'Nama Pemilik Rekening',
    example: 'Contoh: Vessa',
  },
] as const;

interface SenderAccountProps {
  account: BankAccount;
  /** The order came with it, so it is only shown until the user asks to edit it. */
  isSaved: boolean;
  onChange: (account: BankAccount) => void;
}

export function SenderAccount({ account, isSaved, onChange }: SenderAccountProps) {
  const [isEditing, setEditing] = useState(!isSaved);

  return (
    <>
      <View style={orderStyles.ends}>
        <Text role="heading" type="baseBold16Label">
          Rekening Pengirim
        </Text>
        {!isEditing && (
          <IconButton
            iconSource={svgIcons.EDIT_SQUARE_PENCIL_ICON}
            fill={Colors.BUTTON_RED}
            width={16}
            height={16}
            onPress={() => setEditing(true)}
          >
            <Text type="textBaseBold" style={orderStyles.red}>
              Edit
            </Text>
          </IconButton>
        )}
      </View>
      {FIELDS.map(({ name, caption, label, example }) =>
        isEditing ? (
          <GlobalTextInput
            key={name}
            label={label}
            placeholder={example}
            value={account[name] ?? ''}
            onChange={(text) => onChange({ ...account, [name]: text })}
          />
        ) : (
          <Fragment key={name}>
            <DetailRow label={caption}>{account[name]}</DetailRow>
            <DashedLine />
          </Fragment>
        ),
      )}
    </>
  );
}

import { useState } from 'react';
import { View } from 'react-native';
import { ofMethod } from '@/config/paymentTypes';
import { CustomSpacing } from '@/theme';
import { Spacer } from '../../Spacer/Spacer';
import { Text } from '../../Text/Text';
import { PAYMENT_INSTRUCTIONS } from './guides/paymentInstructions';
import { Instruction } from './Instruction';

interface HowToMakePaymentInstructionProps {
  paymentMethod: string;
  title?: string;
  /** The gap under the heading, in design units. */
  spacer?: number;
}

export function HowToMakePaymentInstruction({
  paymentMethod,
  title,
  spacer = 18,
}: HowToMakePaymentInstructionProps) {
  const [openIndex, setOpenIndex] = useState<number | null>(0);
  const sections = ofMethod(PAYMENT_INSTRUCTIONS, paymentMethod)?.instructions;
  if (!sections) return null;

  return (
    <View>
      {title ? (
        <Text role="heading" type="textBaseBold">
          {title}
        </Text>
      ) : null}
      <Spacer height={CustomSpacing(spacer)} />
      {sections.map((section, index) => (
        <Instruction
          key={section.title}
          {...section}
          single={sections.length === 1}
          isOpen={index === openIndex}
          onPress={() => setOpenIndex(index === openIndex ? null : index)}
        />
      ))}
    </View>
  );
}

/*
 * Shows a message with an info icon in a grey box, or nothing without a text.
 */
import { View } from 'react-native';
import { IconLine } from '../../parts/IconLine';
import { toteLook } from '../../parts/toteLook';

export function PullToteTip({ message }: { message: string | null }) {
  if (!message) return null;
  return (
    <View style={toteLook.greyBox}>
      <IconLine icon="info" text={message} />
    </View>
  );
}

/*
 * Shows the member list limited to the state 'inactive'.
 */
import { MemberListScreen } from './MemberListScreen';

export default function SalesmanInactivedCustomerContainer() {
  return <MemberListScreen state="inactive" />;
}

import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SigninedPersonaIntroductionContainer() {
  return <ScreenPlaceholder />;
}

/*
 * Binds the shared static page screen to its texts: each component pairs a title key with the
 * request that fetches the body. A further page of this kind needs just such a pair.
 */
import { staticPageRequests as requests } from '@/services/staticPageRequests';

import { StaticPage } from './StaticPage';

export const AboutUs = () => <StaticPage title="About_Us" ask={requests.getAboutUsPageRequest} />;

export const ContactUs = () => <StaticPage title="Contact_Us" ask={requests.getContactUsPageRequest} />;

export const PrivacyPolicy = () => <StaticPage title="Privacy_Policy" ask={requests.getPrivacyPolicyPageRequest} />;

export const TermAndConditions = () => (
  <StaticPage title="Term___Conditions" ask={requests.getTermAndConditionsPageRequest} />
);

export const MissionInstruction = () => <StaticPage title="Instructions" ask={requests.getInstructionMisisonRequest} />;

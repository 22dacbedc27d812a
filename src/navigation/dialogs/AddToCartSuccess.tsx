/*
 * Tells that a product is in the cart, through a Notice with a green background; closing is left
 * to Notice by way of closeDialog.
 */
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Images } from '@/foundation/theme/Images';

import type { ClosableDialog } from './DialogOptions';
import { Notice } from './Notice';

export const AddToCartSuccess = ({ closeDialog }: ClosableDialog) => (
  <Notice
    picture={Images.logo_app_blue}
    title={I18n.t('Added_to_cart')}
    description={I18n.t('The_product_has_been_successfully_added_to_the_cart')}
    backgroundColor={Colors.green1}
    closeDialog={closeDialog}
  />
);

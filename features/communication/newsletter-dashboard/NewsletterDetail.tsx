import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { toast } from "../../../core/notices/toasts";
import { links } from "../../../core/settings/links";
import { Page } from "../../../frame/layout/Page";
import { Button } from "../../../ui/controls/Button";
import { Card } from "../../../ui/controls/Card";
import { BreadcrumbNav } from "../../../ui/navigation/BreadcrumbNav";
import { Text } from "../../../ui/text/Text";
import {
  useNewsletterDetailsDuplicateMutation,
  type NewsletterDetailFragment,
} from "./NewsletterDashboard.generated";
import { NewsletterEmailPreview } from "./NewsletterEmailPreview";
import { NewsletterRecipients } from "./NewsletterRecipients";

const list = "/admin/relation/mail";

const Entry = ({ title, children }: { title: string; children: ReactNode }) => (
  <div className="min-w-0">
    <dt className="text-caption text-neutral-medium">{title}</dt>
    <dd className="font-semibold wrap-anywhere">{children}</dd>
  </div>
);

/** What was sent, and to whom. */
const NewsletterDetail = ({ newsletter }: { newsletter: NewsletterDetailFragment }) => {
  const { t } = useTranslation("communication", { keyPrefix: "components.newsletterDetail" });
  const navigate = useNavigate();
  const [duplicate, { loading }] = useNewsletterDetailsDuplicateMutation();
  const { subject, senderName, senderEmail, replyToEmail } = newsletter;

  const copy = async () => {
    try {
      const { data } = await duplicate({ variables: { newsletterId: newsletter.id } });
      const newsletterId = data?.newsletterDuplicate?.newsletter.id;
      if (!newsletterId) throw new Error("The answer holds no newsletter");
      toast.success(t("emailDuplicated"));
      await navigate({ to: `${list}/$newsletterId`, params: { newsletterId } });
    } catch (error) {
      matchApiError(error, { default: () => toast.error(t("error")) });
    }
  };

  return (
    <Page
      title={t("title")}
      backTo={`${list}/sent`}
      width="text"
      actions={
        <Button variant="stroke" loading={loading} onClick={() => void copy()}>
          {t("cta")}
        </Button>
      }
      introduction={
        <BreadcrumbNav
          className="order-first mb-0 max-md:hidden"
          breadcrumb={[
            { label: t("breadcrumb.allNewsletters"), link: { to: list } },
            { label: subject || t("breadcrumb.summary") },
          ]}
        />
      }
    >
      <Card className="flex flex-col gap-5">
        <Text type="heading-4" as="h2" className="wrap-anywhere">
          {t("subject")} {subject}
        </Text>
        <dl className="grid gap-4 sm:grid-cols-2">
          <Entry title={t("senderName")}>{senderName}</Entry>
          <Entry title={t("senderEmail")}>{senderEmail || links.APP_NEWSLETTER_SENDER_EMAIL}</Entry>
          {replyToEmail && <Entry title={t("replyToEmail")}>{replyToEmail}</Entry>}
        </dl>
        <NewsletterRecipients cohort={newsletter.cohort} />
      </Card>
      <Text type="heading-3" as="h2" bold>
        {t("preview")}
      </Text>
      <NewsletterEmailPreview newsletter={newsletter} />
    </Page>
  );
};

export default NewsletterDetail;

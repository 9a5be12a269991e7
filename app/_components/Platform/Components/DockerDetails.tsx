/*
 * Renders an app's container URL, followed by a cheat sheet that leads from installing the tools
 * to pushing a changed image. `stepsFor` fills the app's own registry and container into the
 * commands, and `Step` renders each command below its caption. Documentation links go through
 * `openExternalLink` instead of ordinary anchors.
 */
import { Pre } from 'app/_components/FormElements/Pre';
import { ReadOnlyInput } from 'app/_components/FormElements/ReadOnlyInput';
import { CONFIG } from 'app/config';
import { openExternalLink } from 'app/native/openExternalLink';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';

/**
 * The paths appended to these start with a slash, so a base URL that ends in one would give two in
 * a row.
 */
const { containerDocsUrl, cloudDocsUrl } = CONFIG;

/** The URL of an app's container image, and the commands for its developers. */
export default function DockerDetails({ info: { ecr_url } }: { info: { ecr_url: string } }) {
  // Keeps what precedes the first slash: `host/team/app` gives `host`. The login command addresses
  // the registry as a whole, while pulling, committing and pushing need the full container URL.
  const [registry] = ecr_url.split('/');
  // `aws configure` is written out here because its caption contains a link, whereas `stepsFor`
  // returns captions as plain strings. The order of the steps counts: the login needs the
  // configured keys, and pulling and pushing need the login. The two login commands are
  // alternatives for different CLI versions. Each command is also the React key of its step, so no
  // two may be equal. The push names no tag, and Docker then uses `latest`, the tag that the
  // commit step gives the new image.
  return (
    <StyledDetails>
      <ReadOnlyInput name="url" title="Container URL" value={ecr_url} />
      <hr />
      <StyledHeading>Docker Information</StyledHeading>
      <p>
        The following is a simple cheat sheet for working with docker containers that will help when
        developing with them. For full details and documentation about docker please visit{' '}
        <Link to={containerDocsUrl}>{containerDocsUrl}</Link>
      </p>
      <p>
        Two main command line tools will be needed for interfacing with ECR (The container registry with AWS)
        and the docker containers.
      </p>
      <p>
        <Link to={`${cloudDocsUrl}/cli/latest/userguide/cli-chap-install.html`}>Install AWS CLI</Link>
      </p>
      <p>
        <Link to={`${containerDocsUrl}/install/`}>Install Docker CE CLI</Link>
      </p>
      <p>Set up your AWS cli keys and log in so that you can access your docker containers.</p>
      <Step command="aws configure">
        Configure aws keys for your cli (
        <Link to={`${cloudDocsUrl}/cli/latest/userguide/cli-chap-configure.html`}>Configure AWS CLI</Link>) :
      </Step>
      {stepsFor(ecr_url, registry).map(([caption, command]) => (
        <Step key={command} command={command}>
          {caption}
        </Step>
      ))}
    </StyledDetails>
  );
}

/**
 * The caption can contain elements such as links, but the command is plain text. Placeholders such
 * as `{image_id}` reach the reader unchanged: without a dollar sign, braces aren't filled in, even
 * inside a template literal.
 */
const Step = ({ command, children }: { command: string; children: ReactNode }) => (
  <section>
    {children}
    <Pre>{command}</Pre>
  </section>
);

/**
 * A button, so that the click is handled by `openExternalLink` alone. Its role makes screen
 * readers announce a link, and `type="button"` keeps it from submitting a form around it.
 */
const Link = ({ to, children }: { to: string; children: string }) => (
  <StyledLink type="button" role="link" onClick={() => openExternalLink(to)}>
    {children}
  </StyledLink>
);

/** Words in braces are placeholders. */
const stepsFor = (container: string, registry = ''): [caption: string, command: string][] => [
  ['Login to ECR for images for AWS 1.x CLI:', '$(aws ecr get-login --no-include-email --region us-east-1)'],
  [
    'Login to ECR for images for AWS 2.x CLI:',
    `aws --region us-east-1 ecr get-login-password | docker login --username AWS --password-stdin ${registry}`,
  ],
  ['Pull down the container:', `docker pull ${container}:latest`],
  ['See images on your machine. This will give you the image ids:', 'docker images'],
  [
    'Running an image and attaching code to an instance for testing and developing on. This will map to "localhost:8081" use a different port if that is already in use on your local computer:',
    'docker run -p 8081:80 -v {local_code_folder}:{folder_inside_container} -d -t {image_id}',
  ],
  [
    'See containers running on your system after you told an image to run (this will give you the container ids):',
    'docker ps',
  ],
  [
    'Bash into the container (if you prefer to update the docker container directly instead of mounting a virtual drive / copying files in):',
    'docker exec -it {container_id} bash',
  ],
  [
    'Copy files into the container (this is very useful for copying changes into your container from your local machine so you can update the state of that container in the cloud)',
    'docker cp ~/{local_code_folder}/. {container_id}:/{folder_inside_container}/',
  ],
  [
    'These docker images are created without Dockerfiles.  So when commiting you need to tell the docker container to expose its server port and run apache in the forground.  Create a new image from a container that is running:',
    `docker commit --change='CMD /root/run_apache.sh' -c "EXPOSE 80"  {container_id} ${container}:latest`,
  ],
  [
    'Pushing your newly commited images code to ECR so that you can deploy all the changes:',
    `docker push ${container}`,
  ],
  ['Stop container:', 'docker stop {container_id}'],
];

/**
 * URLs and commands can be long without containing a space. `anywhere` lets them break at any
 * character instead of overflowing the 400px.
 */
const StyledDetails = styled.div`
  width: 400px;
  max-width: 100%;
  overflow-wrap: anywhere;
  p {
    margin: 0 0 10px;
  }
`;

const StyledHeading = styled.h3`
  margin: 0 0 0.5rem;
  font-size: 1rem;
  text-transform: uppercase;
`;

/**
 * The reset comes first, so the declarations after it win where both set the same property.
 */
const StyledLink = styled.button`
  ${bareButton}
  color: ${({ theme }) => theme.color.linkText};
  text-align: start;
  text-decoration: underline;
  ${focusRing}
`;
